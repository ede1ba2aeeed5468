/*
 * Stacks a question over its answer, both drawn by the same HTML widget, the question as a
 * heading.
 */
import { VisaHtml } from '#/features/visa/widgets/VisaHtml';
import { Column } from '#/ui/primitives/Column';

/** Both texts are HTML. */
export function VisaFaqItem({ question, answer }: { question: string; answer: string }) {
  return (
    <Column gap={6}>
      <VisaHtml html={question} isHeading />
      <VisaHtml html={answer} />
    </Column>
  );
}

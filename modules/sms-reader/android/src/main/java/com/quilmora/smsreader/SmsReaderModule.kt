package com.quilmora.smsreader

import android.content.BroadcastReceiver
import android.content.Context
import android.content.Intent
import android.content.IntentFilter
import androidx.core.content.ContextCompat
import com.google.android.gms.auth.api.phone.SmsRetriever
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Google's services pick out the messages that are meant for this app, so it needs no permission to read any. */
class SmsReaderModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  private var receiver: BroadcastReceiver? = null

  override fun definition() = ModuleDefinition {
    Name("SmsReader")
    Events("onMessage")

    AsyncFunction("start") { promise: Promise ->
      listen()
      SmsRetriever.getClient(context).startSmsRetriever()
        .addOnSuccessListener { promise.resolve(null) }
        .addOnFailureListener { error -> promise.reject("ERR_SMS_READER", error.message, error) }
    }

    Function("stop") { stop() }

    OnDestroy { stop() }
  }

  private fun listen() {
    stop()
    val newReceiver = object : BroadcastReceiver() {
      override fun onReceive(context: Context, intent: Intent) {
        val text = intent.getStringExtra(SmsRetriever.EXTRA_SMS_MESSAGE)
        if (text != null) sendEvent("onMessage", mapOf("text" to text))
        // The services stop after one message, and after five minutes without any.
        SmsRetriever.getClient(context).startSmsRetriever()
      }
    }
    ContextCompat.registerReceiver(
      context,
      newReceiver,
      IntentFilter(SmsRetriever.SMS_RETRIEVED_ACTION),
      SmsRetriever.SEND_PERMISSION,
      null,
      ContextCompat.RECEIVER_EXPORTED
    )
    receiver = newReceiver
  }

  private fun stop() {
    receiver?.let { appContext.reactContext?.unregisterReceiver(it) }
    receiver = null
  }
}

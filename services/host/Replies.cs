/*
 * Writes whole answers to a response as JSON, as a page or as a bare 404. Record turns an object
 * into text and passes it to Json; Json and Page both end in Send, which sets the headers and
 * writes the body.
 */
using System.Text;
using Microsoft.AspNetCore.Http;

namespace LateInnings.Services;

/// <summary>Answers in the forms that the game reads. Each tells its length: the game shows progress by it.</summary>
internal static class Replies
{
    public static Task Json(this HttpResponse response, string text, int status = StatusCodes.Status200OK) =>
        response.Send(text, "application/json; charset=utf-8", status);

    public static Task Record(this HttpResponse response, object record) => response.Json(JsonHelper.SerializeObject(record));

    public static Task Page(this HttpResponse response, string text) =>
        response.Send(text, "text/html; charset=utf-8", StatusCodes.Status200OK);

    public static Task Missing(this HttpResponse response)
    {
        response.StatusCode = StatusCodes.Status404NotFound;
        return Task.CompletedTask;
    }

    private static Task Send(this HttpResponse response, string text, string type, int status)
    {
        // The length counts bytes, not characters: "é" is one character but two bytes. Status and
        // headers must be set before the write below, which starts the response.
        var bytes = Encoding.UTF8.GetBytes(text);
        (response.StatusCode, response.ContentType, response.ContentLength) = (status, type, bytes.Length);
        return response.Body.WriteAsync(bytes).AsTask();
    }
}

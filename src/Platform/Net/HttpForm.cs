/*
 * Gathers parts into one multipart body, which HttpRequest.Post takes from Content as its upload;
 * both Add methods return the form itself, so calls can be chained.
 */
using System.Net.Http;

namespace Platform.Net;

/// <summary>Fields and files of a form; sent as multipart.</summary>
public sealed class HttpForm
{
    internal MultipartFormDataContent Content { get; } = [];

    public HttpForm Add(string field, string text)
    {
        Content.Add(new StringContent(text), field);
        return this;
    }

    public HttpForm Add(string field, byte[] bytes, string fileName = "file")
    {
        Content.Add(new ByteArrayContent(bytes), field, fileName);
        return this;
    }
}

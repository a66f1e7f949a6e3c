using System.Net.Http.Headers;
using System.Text;

namespace Lanternvale.Engine;

/// <summary>A stored object with the tag by which the store knows this version of it.</summary>
public sealed record StoredObject(byte[] Content, string Tag);

/// <summary>Keeps pictures and the like for all players, by bucket and key.</summary>
public interface IObjectStore
{
    /// <summary>The result is the tag of what was stored.</summary>
    Job<string> Put(string bucket, string key, byte[] content, string contentType, string? cacheControl = null);

    /// <param name="process">An instruction such as a size, which the store applies to the picture before it sends it.</param>
    Job<StoredObject> Get(string bucket, string key, string? process = null);
}

/// <summary>An object store spoken to in plain HTTP: PUT and GET of endpoint/bucket/key, with the id and secret as basic credentials.</summary>
public sealed class HttpObjectStore : IObjectStore
{
    private static readonly HttpClient Client = new() { Timeout = TimeSpan.FromMinutes(1) };

    private readonly string _base;
    private readonly AuthenticationHeaderValue _credentials;

    /// <param name="endpoint">A host name, which is spoken to over https, or a whole address.</param>
    public HttpObjectStore(string endpoint, string id, string secret)
    {
        _base = (endpoint.Contains("://") ? endpoint : "https://" + endpoint).TrimEnd('/');
        _credentials = new("Basic", Convert.ToBase64String(Encoding.UTF8.GetBytes($"{id}:{secret}")));
    }

    public Job<string> Put(string bucket, string key, byte[] content, string contentType, string? cacheControl = null) => Background.Run(() =>
    {
        var request = Request(HttpMethod.Put, bucket, key);
        request.Content = new ByteArrayContent(content);
        request.Content.Headers.TryAddWithoutValidation("Content-Type", contentType); // as it is given: a picture's is a bare "png"
        if (cacheControl != null) request.Headers.CacheControl = CacheControlHeaderValue.Parse(cacheControl);
        using var response = Send(request);
        return Tag(response);
    });

    public Job<StoredObject> Get(string bucket, string key, string? process = null) => Background.Run(() =>
    {
        using var response = Send(Request(HttpMethod.Get, bucket, key, process));
        using var content = new MemoryStream();
        response.Content.ReadAsStream().CopyTo(content);
        return new StoredObject(content.ToArray(), Tag(response));
    });

    private HttpRequestMessage Request(HttpMethod method, string bucket, string key, string? process = null)
    {
        var path = string.Join('/', key.Split('/').Select(WebAddress.Escape));
        var query = process == null ? "" : "?process=" + WebAddress.Escape(process);
        return new(method, $"{_base}/{WebAddress.Escape(bucket)}/{path}{query}") { Headers = { Authorization = _credentials } };
    }

    private static HttpResponseMessage Send(HttpRequestMessage request)
    {
        using (request)
        {
            var response = Client.Send(request);
            if (response.IsSuccessStatusCode) return response;
            response.Dispose();
            throw new HttpRequestException($"{(int)response.StatusCode} {response.ReasonPhrase} for {request.RequestUri}");
        }
    }

    private static string Tag(HttpResponseMessage response) => response.Headers.ETag?.Tag.Trim('"') ?? "";
}

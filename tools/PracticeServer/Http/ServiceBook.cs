using System.Net;
using System.Reflection;

namespace Lanternvale.PracticeServer.Http;

/// <summary>Marks a static method <c>Reply M(WebServer, HttpListenerRequest)</c> that answers a path; one that ends with "/" or "_" stands for all
/// that begin so.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class ServesAttribute(string path) : Attribute
{
    public string Path => path;

    /// <summary>The most bytes that may be sent with a request.</summary>
    public int Most { get; init; } = 1 << 16;
}

/// <summary>Finds the service of a path; the files of the update answer what no service does.</summary>
internal sealed class ServiceBook
{
    private readonly List<(ServesAttribute Serves, Func<WebServer, HttpListenerRequest, Reply> Service)> _services =
        [.. from type in typeof(ServiceBook).Assembly.GetTypes()
            from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public)
            from serves in method.GetCustomAttributes<ServesAttribute>()
            select (serves, method.CreateDelegate<Func<WebServer, HttpListenerRequest, Reply>>())];

    /// <summary>Only a browser names an origin, when a page sends something: no page may top up a hero.</summary>
    public Reply Answer(WebServer server, HttpListenerRequest request)
    {
        if (request.Headers["Origin"] != null) return Refuse(request, 403);
        var path = request.Url!.AbsolutePath;
        var (serves, service) =
            _services.Find(entry => entry.Serves.Path[^1] is '/' or '_' ? path.StartsWith(entry.Serves.Path, StringComparison.Ordinal) : path == entry.Serves.Path);
        if (service == null) return server.Shelf.File(path);
        return request.ContentLength64 < 0 || request.ContentLength64 > serves.Most ? Refuse(request, 413) : service(server, request);
    }

    /// <summary>What comes with it is dropped as it comes in: whoever is cut off in the middle of sending never reads the answer.</summary>
    private static Reply Refuse(HttpListenerRequest request, int status)
    {
        request.InputStream.CopyTo(Stream.Null);
        return new([], status);
    }
}

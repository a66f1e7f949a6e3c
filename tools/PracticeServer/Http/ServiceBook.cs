using System.Net;
using System.Reflection;

namespace Lanternvale.PracticeServer.Http;

/// <summary>Marks a static method <c>Reply M(WebServer, HttpListenerRequest)</c> that answers a path; one that ends with "/" or "_" stands for all that begin so.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class ServesAttribute(string path) : Attribute
{
    public string Path => path;
}

/// <summary>Finds the service of a path; the files of the update answer what no service does.</summary>
internal sealed class ServiceBook
{
    private readonly List<(string Path, Func<WebServer, HttpListenerRequest, Reply> Service)> _services =
        [.. from type in typeof(ServiceBook).Assembly.GetTypes()
            from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public)
            from serves in method.GetCustomAttributes<ServesAttribute>()
            select (serves.Path, method.CreateDelegate<Func<WebServer, HttpListenerRequest, Reply>>())];

    public Reply Answer(WebServer server, HttpListenerRequest request)
    {
        var path = request.Url!.AbsolutePath;
        var (_, service) = _services.Find(entry => entry.Path[^1] is '/' or '_' ? path.StartsWith(entry.Path, StringComparison.Ordinal) : path == entry.Path);
        return service?.Invoke(server, request) ?? server.Shelf.File(path);
    }
}

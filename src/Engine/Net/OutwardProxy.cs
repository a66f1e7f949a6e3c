/*
 * Wraps the default proxy of HttpClient so that loopback addresses skip it, while other addresses
 * and the credentials are left to the wrapped one.
 */
using System.Diagnostics.CodeAnalysis;
using System.Net;
using System.Runtime.CompilerServices;

namespace Lanternvale.Engine;

/// <summary>The proxy that leads out of this machine. What runs on it is asked directly.</summary>
internal sealed class OutwardProxy(IWebProxy given) : IWebProxy
{
    public ICredentials? Credentials
    {
        get => given.Credentials;
        set => given.Credentials = value;
    }

    public Uri? GetProxy(Uri destination) => destination.IsLoopback ? null : given.GetProxy(destination);
    public bool IsBypassed(Uri host) => host.IsLoopback || given.IsBypassed(host);

    /// <summary>
    /// Runs when the module is loaded, before its other code, so clients that use the default proxy
    /// get this one.
    /// </summary>
    [ModuleInitializer]
    [SuppressMessage("Usage", "CA2255", Justification = "Whoever uses the engine, a tool or a test too, asks through it from the first request on.")]
    internal static void StandBeforeTheGiven() => HttpClient.DefaultProxy = new OutwardProxy(HttpClient.DefaultProxy);
}

using System.Diagnostics.CodeAnalysis;

namespace Lanternvale.Engine;

public static class WebAddress
{
    public static bool IsWeb(string address, [NotNullWhen(true)] out Uri? uri) =>
        Uri.TryCreate(address, UriKind.Absolute, out uri) && (uri.Scheme == Uri.UriSchemeHttp || uri.Scheme == Uri.UriSchemeHttps);

    /// <summary>A text made fit for a place in an address, as UTF-8.</summary>
    public static string Escape(string text) => Uri.EscapeDataString(text);
}

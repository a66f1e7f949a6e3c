using System.Diagnostics.CodeAnalysis;
using System.Text;

namespace Lanternvale.Engine;

public static class WebAddress
{
    public static bool IsWeb(string address, [NotNullWhen(true)] out Uri? uri) =>
        Uri.TryCreate(address, UriKind.Absolute, out uri) && (uri.Scheme == Uri.UriSchemeHttp || uri.Scheme == Uri.UriSchemeHttps);

    /// <summary>The address of a service with which nobody on the way may meddle: it is HTTPS, or leads to this machine. Any other is refused.</summary>
    public static Uri Safe(string address, string service) =>
        !IsWeb(address, out var uri) ? throw new ArgumentException($"{service} needs an https address")
        : uri.Scheme == Uri.UriSchemeHttps || uri.IsLoopback ? uri
        : throw new ArgumentException($"{service} is on another machine and must be reached by https");

    /// <summary>A text made fit for a place in an address, as UTF-8.</summary>
    public static string Escape(string text) => Uri.EscapeDataString(text);

    /// <summary>As much of the text's beginning as takes no more characters than these.</summary>
    public static string EscapeStart(string text, int most)
    {
        var escaped = new StringBuilder();
        foreach (var rune in text.EnumerateRunes())
        {
            var next = Escape(rune.ToString());
            if (escaped.Length + next.Length > most) break;
            escaped.Append(next);
        }
        return escaped.ToString();
    }
}

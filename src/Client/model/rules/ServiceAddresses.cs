namespace com.game.consts;

/// <summary>Editions that share their web services.</summary>
public enum EditionGroup { Mainland, TraditionalChinese, XinmaChinese, XinmaEnglish, English, Thai, Publisher, Korean }

public enum Service { Auth, Statistics, Push, Transfer, Shop }

/// <summary>
/// Where the web services run: a setting for each service and group of editions, such as "https://auth.example.org". What has no
/// setting is looked for on this machine. Tokens and passwords go there, so an address elsewhere must be an HTTPS one.
/// </summary>
public static class ServiceAddresses
{
    private static readonly Dictionary<(Service, EditionGroup), string> Known = [];

    public static void Set(Service service, EditionGroup group, string address) =>
        Known[(service, group)] = Base(WebAddress.Safe(address, $"the {service} service of {group}"), service);

    public static string Of(Service service, EditionGroup group) =>
        Known.GetValueOrDefault((service, group)) ?? Base(new("http://127.0.0.1"), service);

    /// <summary>Scheme, host and port. An address that names no port gets the service's own.</summary>
    private static string Base(Uri address, Service service)
    {
        var port = service switch { Service.Auth or Service.Transfer => 8000, Service.Statistics => 8001, _ => address.Port };
        return new UriBuilder(address.Scheme, address.Host, address.IsDefaultPort ? port : address.Port).Uri.GetLeftPart(UriPartial.Authority);
    }
}

using System.Security.Cryptography;
using System.Text;
using System.Xml.Linq;

namespace Lanternvale.PracticeServer.Http;

/// <summary>What the update server offers: versions with their files, and perhaps a newer program or a data package.</summary>
public sealed class UpdateShelf
{
    private const string Folder = "files";

    private readonly Dictionary<string, byte[]> _files = new(StringComparer.Ordinal);
    private readonly XElement _list = new("root", new XAttribute("assetVersion", "V1.100"), new XAttribute("dir", Folder));

    /// <summary>Publishes the next version of the resources. A file without content is dropped again.</summary>
    public UpdateShelf Publish(int version, params (string Name, byte[]? Content)[] files)
    {
        _list.SetAttributeValue("assetVersion", "V1." + version);
        _list.Add(new XElement("version", new XAttribute("id", "V1." + version), files.Select(file => new XElement("item",
            new XAttribute("name", file.Name), new XAttribute("md5", Digest(file.Content)), new XAttribute("size", file.Content?.Length ?? 0)))));
        foreach (var (name, content) in files)
            if (content == null) _files.Remove($"/{Folder}/{name}"); else _files[$"/{Folder}/{name}"] = content;
        return this;
    }

    /// <summary>Sets an attribute of the list, such as a newer program's "pkg_url".</summary>
    public void Announce(string attribute, string value) => _list.SetAttributeValue(attribute, value);

    /// <summary>Offers the data that a small program comes without.</summary>
    public void OfferData(string version, string url, int size) => _list.Add(new XElement("data",
        new XAttribute("version", version), new XAttribute("url", url), new XAttribute("size", size)));

    /// <summary>Puts a file anywhere on the server.</summary>
    public void Put(string path, byte[] content) => _files[path] = content;

    public Reply File(string path) => _files.TryGetValue(Uri.UnescapeDataString(path), out var content) ? new(content) : Reply.Nothing;

    [Serves("/update_")]
    public static Reply List(WebServer server, System.Net.HttpListenerRequest _) => server.Shelf._list.ToString();

    private static string Digest(byte[]? content) => content == null ? "" : Convert.ToHexStringLower(MD5.HashData(content));
}

using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder;

/// <summary>Several checkouts on one machine make each file only once, if CONTENT_CACHE names a folder for them all.</summary>
internal static class SharedFiles
{
    private static readonly string? Folder = Environment.GetEnvironmentVariable("CONTENT_CACHE");

    public static byte[] Make(Product product)
    {
        if (string.IsNullOrEmpty(Folder)) return product.Make();
        var file = Path.Combine(Folder, Digest.Md5(System.Text.Encoding.UTF8.GetBytes($"{product.Path}\t{MadeFiles.KeyOf(product)}")));
        if (File.Exists(file)) return File.ReadAllBytes(file);
        var (bytes, own) = (product.Make(), $"{file}.{Environment.ProcessId}");
        Directory.CreateDirectory(Folder);
        File.WriteAllBytes(own, bytes);
        File.Move(own, file, overwrite: true);
        return bytes;
    }
}

using System.Security.Cryptography;

namespace Lanternvale.Engine;

/// <summary>Fingerprints of data, as 32 lower-case hexadecimal digits.</summary>
public static class Digest
{
    public static string Md5(ReadOnlySpan<byte> data) => Convert.ToHexStringLower(MD5.HashData(data));

    public static string Md5(string text) => Md5(System.Text.Encoding.UTF8.GetBytes(text));
}

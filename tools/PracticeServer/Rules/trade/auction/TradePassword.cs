using System.Security.Cryptography;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>A password is compared in the form in which it arrives; only a salted digest of that is saved.</summary>
public static class TradePassword
{
    public static readonly Refusal Wrong = new(7102);

    public sealed class Kept { public byte[] Salt = [], Digest = []; }

    public static object On(Hero hero, Request_71_30 _) => new AuctionHousePasswdInfoMsg_71_30 { isSet = IsSet(hero) ? (byte)1 : (byte)0 };

    public static object On(Hero hero, Request_71_31 asked)
    {
        Need(!IsSet(hero), No.NotNow);
        Set(hero, asked.passwd1, asked.passwd2);
        return new AuctionHousePasswdSetMsg_71_31();
    }

    public static object On(Hero hero, Request_71_32 asked)
    {
        Check(hero, asked.passwd);
        hero.Record<Kept>().Digest = [];
        return new AuctionHousePasswdDelMsg_71_32();
    }

    public static object On(Hero hero, Request_71_33 asked)
    {
        Check(hero, asked.passwd);
        Set(hero, asked.passwd1, asked.passwd2);
        return new AuctionHousePasswdModifyMsg_71_33();
    }

    /// <summary>Who has none must send none.</summary>
    public static void Check(Hero hero, string passwd) =>
        Need(IsSet(hero) ? CryptographicOperations.FixedTimeEquals(DigestOf(hero, passwd), hero.Record<Kept>().Digest) : passwd == "", Wrong);

    private static bool IsSet(Hero hero) => hero.Record<Kept>().Digest.Length > 0;

    private static void Set(Hero hero, string passwd, string again)
    {
        Need(passwd != "" && passwd == again, Wrong);
        hero.Record<Kept>().Salt = RandomNumberGenerator.GetBytes(16);
        hero.Record<Kept>().Digest = DigestOf(hero, passwd);
    }

    private static byte[] DigestOf(Hero hero, string passwd) => Rfc2898DeriveBytes.Pbkdf2(passwd, hero.Record<Kept>().Salt, 10_000, HashAlgorithmName.SHA256, 32);
}

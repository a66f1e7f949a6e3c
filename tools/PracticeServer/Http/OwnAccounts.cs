using System.Collections.Concurrent;
using System.Net;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Lanternvale.PracticeServer.Http;

/// <summary>The account service of the English edition. It forgets everybody when it ends, and signs with an empty word.</summary>
public static class OwnAccounts
{
    private const int
        Ok = 0,
        WrongSignature = 3,
        NameTaken = 8,
        NoSuchName = 9,
        WrongPassword = 12;

    private static readonly ConcurrentDictionary<string, string> Passwords = [];

    /// <summary>Who was a guest keeps that account under the new name.</summary>
    private static readonly ConcurrentDictionary<string, string> Guests = [];

    [Serves("/api.php")]
    public static Reply Serve(WebServer _, HttpListenerRequest request)
    {
        using var body = new StreamReader(request.InputStream);
        var form = System.Web.HttpUtility.ParseQueryString(body.ReadToEnd());
        var order = JsonDocument.Parse(form["json"]!).RootElement;
        var (name, password) = (Word(order, "uName"), Word(order, "uPwd"));
        var signed = Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(name + order.GetProperty("timeStamp"))));
        var code = signed != Word(order, "key") ? WrongSignature : request.QueryString["a"] switch
        {
            "login" => !Passwords.TryGetValue(name, out var known) ? NoSuchName : known == password ? Ok : WrongPassword,
            "register" or "bindUser" => Passwords.TryAdd(name, password) ? Ok : NameTaken,
            _ => Ok,
        };
        if (code == Ok && request.QueryString["a"] == "bindUser") Guests[name] = Word(order, "uid");
        return JsonSerializer.Serialize(new { code, id = Guests.TryGetValue(name, out var guest) ? guest : IdOf(name != "" ? name : Word(order, "IMEI")) });
    }

    /// <summary>The same name, or a guest's device, always has the same account.</summary>
    private static string IdOf(string owner) => $"{1000L + BitConverter.ToUInt32(MD5.HashData(Encoding.UTF8.GetBytes(owner)))}";

    private static string Word(JsonElement order, string member) => order.TryGetProperty(member, out var value) ? value.GetString()! : "";
}

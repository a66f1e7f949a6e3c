using System.Globalization;

namespace com.game.account;

// The server that the player entered last, and the name.
public sealed partial class LoginView
{
    private const string Server = "UserServer", AccountName = "UserName";

    /// <summary>A server is remembered only with all of these.</summary>
    private static readonly string[] Needed = ["ShowId", "Name", "IP", "Port", "State", "OpenTime"];

    /// <summary>Another game plays on this machine. The remembered name may be the friend's, so the player types his own.</summary>
    public static bool BeginsEmpty { get; set; }

    /// <summary>The remembered server; 0 for none.</summary>
    public int ServerId { get; set; } = -1;

    private void LoadSetting()
    {
        ServerId = Number("");
        if (ServerId != 0 && Needed.All(static key => Text(key) != ""))
        {
            Info = new()
            {
                Id = ServerId, ShowId = Number("ShowId"), Name = Text("Name"), IP = Text("IP"), Port = Number("Port"), State = Number("State"),
                StateDesc = Text("StateDesc"), OpenTime = Text("OpenTime"),
            };
        }
        SetCurrentServerInfo();
        if (LoginMode.Instance.IsAccountTyped && !BeginsEmpty && _nameInput.Text == "") _nameInput.Text = App.Settings.GetText(AccountName);
    }

    private void SaveSetting()
    {
        if (Info == null) return;
        Keep("", Info.Id);
        Keep("ShowId", Info.ShowId);
        Keep("Name", Info.Name);
        Keep("IP", Info.IP);
        Keep("Port", Info.Port);
        Keep("State", Info.State);
        Keep("StateDesc", Info.StateDesc);
        Keep("OpenTime", Info.OpenTime);
        if (LoginMode.Instance.IsAccountTyped) App.Settings.SetText(AccountName, _nameInput.Text);
        BeginsEmpty = false;
        App.Settings.Save();
    }

    private static string Text(string key) => App.Settings.GetText(Server + key);

    private static int Number(string key) => int.TryParse(Text(key), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number) ? number : 0;

    private static void Keep(string key, IConvertible value) => App.Settings.SetText(Server + key, value.ToString(CultureInfo.InvariantCulture));
}

using System.Globalization;

namespace com.game.account;

/// <summary>The operator's announcement: a title and some entries, fetched once a run.</summary>
public sealed class UpdateAnnounceMode : BaseMode<UpdateAnnounceMode>, ISurvivesRelogin
{
    private const string Key = "Announce";

    /// <summary>What the last run saw, and what this one has fetched.</summary>
    private readonly string lastAnnounceCode = App.Settings.GetText(Key);
    private string? curAnnounceCode;

    public string Title { get; private set; } = "";
    public List<AnnounceEntry> Content { get; } = [];

    /// <summary>"" without an announcement. No cache answers it.</summary>
    public static string URL => ClientUpdate.announceUrl is { Length: > 0 } address ? $"{address}?{Randomizer.Range(1, 99999999)}" : "";

    /// <summary>Where the operator's announcements come from, for scripts; "" without any.</summary>
    public static string serverHost => Uri.TryCreate(ClientUpdate.announceUrl, UriKind.Absolute, out var address) ? address.GetLeftPart(UriPartial.Authority) : "";

    /// <summary>News open by themselves, while the player is at the login panel.</summary>
    public bool CanShowAnnounce =>
        LoginView.Instance.gameObject is { ActiveInWorld: true } && curAnnounceCode != null && curAnnounceCode != lastAnnounceCode;

    public void SaveAnnounce(string announce)
    {
        curAnnounceCode = GetSaveCode(announce);
        ParseAnnounce(announce);
        App.Settings.SetText(Key, curAnnounceCode);
        App.Settings.Save();
    }

    public void ParseAnnounce(string text)
    {
        if (XMLParser.Parse(text)?.First("root") is not { } root)
        {
            Log.Warning("the announcement cannot be read");
            return;
        }
        Title = root.First("title")?.Text ?? "";
        Content.AddRange(root.Children.Where(static node => node.Name == "content").Select(static node => AnnounceEntry.Read(node.Text)));
    }

    /// <summary>A sum that tells one announcement from the next.</summary>
    public static string GetSaveCode(string text)
    {
        var sum = 0;
        foreach (var letter in text) sum = unchecked(sum + letter);
        return sum.ToString(CultureInfo.InvariantCulture);
    }

    public static void ClearReadInfo()
    {
        App.Settings.Delete(Key);
        App.Settings.Save();
    }
}

/// <summary>A text, or a picture that may lead somewhere.</summary>
public sealed record AnnounceEntry(string Text, string? Picture, string Link)
{
    public static AnnounceEntry Read(string text)
    {
        return Between("[img]", "[/img]") is { } picture ? new("", picture, Between("[url]", "[/url]") ?? "") : new(text, null, "");

        string? Between(string start, string end)
        {
            var from = text.IndexOf(start, StringComparison.Ordinal);
            var to = text.LastIndexOf(end, StringComparison.Ordinal);
            return from >= 0 && to >= from + start.Length ? text[(from + start.Length)..to].Trim() : null;
        }
    }
}

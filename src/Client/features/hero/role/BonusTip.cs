namespace com.game.module.Role;

/// <summary>The keys of a bonus tip's texts. The first three take an attribute's name and its value, the second also what is needed for it.</summary>
public sealed record BonusWords(string Reached, string Ahead, string Total, string Nothing)
{
    /// <summary>Tells how much charm or intimacy there is.</summary>
    public required string Standing { get; init; }

    /// <summary>Stands in the place of a lover's name.</summary>
    public string Single { get; init; } = "";
}

/// <summary>What charm or intimacy has brought so far, step by step, and what is still to come.</summary>
/// <param name="Lover">A first line that says with whom.</param>
public sealed record BonusTip(string Standing, string Steps, string Total, string? Lover = null)
{
    private const string Green = "[09C600]", Grey = "[7c7c7c]", Yellow = "[FED600]";

    public static BonusTip OfFlowers(BonusWords words, uint charm) => Of(Word(words.Standing) + ColorUtils.GetColorText(Green, $"{charm}"), charm, words,
        BaseDataMgr.instance.GetDataListByType<SysFlowerTargetVo>().Select(static row => (row.charm, row.att, row.att_sum)));

    /// <param name="bond">What follows the lover's name.</param>
    public static BonusTip OfLove(BonusWords words, string? lover, string bond, uint intimacy)
    {
        if (string.IsNullOrEmpty(lover)) intimacy = 0;
        var tip = Of(Word(words.Standing, ColorUtils.GetColorText(Green, $"{intimacy}")), intimacy, words,
            BaseDataMgr.instance.GetDataListByType<SysIntimateTargetVo>().Select(static row => (row.intimate, row.att, row.att_sum)));
        return tip with { Lover = string.IsNullOrEmpty(lover) ? Word(words.Single) : ColorUtils.GetColorText("[dc36ff]", Label.Verbatim(lover)) + bond };
    }

    private static BonusTip Of(string standing, long has, BonusWords words, IEnumerable<(int Needs, string Gives, string InAll)> steps)
    {
        var (lines, total) = ("", Word(words.Nothing));
        foreach (var (needs, gives, inAll) in steps)
        {
            var isReached = has >= needs;
            lines += ColorUtils.GetColorText(isReached ? Green : Grey, Say(isReached ? words.Reached : words.Ahead, gives, needs));
            if (isReached) total = Say(words.Total, inAll, needs);
        }
        return new(standing, lines, ColorUtils.GetColorText(Yellow, total));
    }

    private static string Say(string key, string bonus, int needs) =>
        StringUtils.GetStringToInt(bonus) is [var attribute, var value, ..] ? Word(key, VoUtils.GetRoleAttr(attribute), value, needs) : "";
}

public static class BonusTips
{
    /// <summary>Fills the piece "bonus-tip".</summary>
    public static void ShowIn(this BonusTip tip, SceneObject panel, string standing)
    {
        panel.SetActive(true);
        panel.SetLayer(Layers.TopUI);
        panel.Get<Label>($"txt/{standing}")!.Text = tip.Standing;
        panel.Get<Label>("txt/attrList")!.Text = tip.Steps;
        panel.Get<Label>("txt/totalAttr")!.Text = tip.Total;
        if (tip.Lover != null) panel.Get<Label>("txt/loverName")!.Text = tip.Lover;
    }
}

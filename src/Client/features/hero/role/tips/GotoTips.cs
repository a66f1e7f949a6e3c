using static com.game.consts.PropertyConst;

namespace com.game.module.Role;

/// <summary>Shows what a way of growing gives now and at its next step, and leads to where that step is taken.</summary>
public abstract partial class GotoTips<T> : BaseView<T> where T : GotoTips<T>, new()
{
    [Child] private Button btn;
    [Child("panel/Table")] private Table table;
    [Child("panel/Table/attnow")] private Label attnow;
    [Child("panel/Table/attnext")] private Label attnext;

    public override string url => $"UI/Role/{typeof(T).Name}.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;

    /// <summary>The guide id of the feature.</summary>
    protected abstract int Destination { get; }

    /// <summary>The key of what is said of a step that does not exist.</summary>
    protected abstract string NoStep { get; }

    public void OnOk(SceneObject? go = null) => openOtherView(Destination);

    public void openOtherView(int panelId)
    {
        CloseView();
        UIGuideConst.LeaveFor(panelId);
    }

    /// <summary>The texts of the two steps, each if there is one. Whatever else the panel shows of them is filled here too.</summary>
    protected abstract (string? Now, string? Next) Describe();

    protected override void Init() => btn.onClick = OnOk;

    protected override void Fill()
    {
        var (now, next) = Describe();
        attnow.Text = ColorConst.Color4Text(now?.TrimEnd() ?? Word(NoStep));
        attnext.Text = $"[a0a0a0]{next?.TrimEnd() ?? Word(NoStep)}[-]";
        table.Reposition();
    }

    protected C Title<C>(string step) where C : class => FindInChild<C>($"panel/Table/{step}/sp")!;

    protected static string Reached(string header) => $"[009CED]{header}[-]";

    protected static string Underway(string header, long has, long needs) => $"{header} ([FF0001]{has}[-]/{needs})";

    /// <summary>The header of a step that needs so many points.</summary>
    protected static string ByPoints(string key, uint has, uint needs) => (has < needs ? Underway(Word(key, needs), has, needs) : Reached(Word(key, needs))) + "\n";

    protected static string Bonus(IEnumerable<uint[]> attributes) => BonusText.Of(attributes);
}

/// <summary>Attributes a line each, with the least and the greatest attack as one range at the top.</summary>
public static class BonusText
{
    /// <summary>Of these only the first that has a value is shown.</summary>
    private static readonly (PropertyConst Least, PropertyConst Most)[] Attacks = [(att_p_min, att_p_max), (att_m_min, att_m_max), (att_min, att_max)];

    public static string Of(IEnumerable<uint[]> attributes)
    {
        var (bounds, lines) = (new Dictionary<PropertyConst, uint>(), "");
        foreach (var pair in attributes)
        {
            if (pair is not [var id, .., var value and not 0]) continue;
            if (Array.Exists(Attacks, attack => attack.Least == (PropertyConst)id || attack.Most == (PropertyConst)id)) bounds[(PropertyConst)id] = value;
            else lines += VoUtils.PlainAttribute((int)id, value, "：", needHitBase: true) + "\n";
        }
        foreach (var (least, most) in Attacks)
            if (bounds.ContainsKey(least) || bounds.ContainsKey(most))
                return $"{PlayerConst.getPropertyNameById(most, true)}：{bounds.GetValueOrDefault(least)}-{bounds.GetValueOrDefault(most)}\n{lines}";
        return lines;
    }
}

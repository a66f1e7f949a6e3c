using System.Numerics;

namespace com.game.module.GuildSlay;

/// <summary>The hunt's board. A stroke links neighbouring cells of one kind, and is sent as one blow when the finger lifts.</summary>
public sealed class GuildSlaySkillLogic
{
    /// <summary>Hears the harm that the link would do.</summary>
    public delegate void OnCallbackValue(uint value);

    private const byte HintedKind = 1;
    private const float HintStep = 0.5f;

    private readonly SceneObject linkObj, helpObj;
    private readonly OnCallbackValue onCallbackValue;
    private readonly List<GuildSlaySkillItem> items, selectItem = [];
    private bool isLink, DoHelpOk;

    /// <param name="linkObj">Holds a segment for each two neighbours, named a hundred times the smaller key plus the larger.</param>
    /// <param name="helpObj">The marker of the hint.</param>
    public GuildSlaySkillLogic(SceneObject skillObj, SceneObject linkObj, SceneObject helpObj, OnCallbackValue callback)
    {
        this.linkObj = linkObj;
        this.helpObj = helpObj;
        onCallbackValue = callback;
        helpObj.SetActive(false);
        items = [.. skillObj.Children.Select(static cell => new GuildSlaySkillItem(cell))];
        var board = skillObj.Get<UIWidgetContainer>()!;
        board.onPress = OnPress;
        board.onDrag = OnDrag;
    }

    private GuildSlaySkillItem? UnderPointer => items.Find(static cell => cell.CheckPoint(App.Input.Pointer));

    public void SetData(List<PGuildSlayElem>? map)
    {
        ClearSelectItems();
        if (map is not { Count: > 0 })
        {
            items.ForEach(static cell => cell.ClearIcon());
            return;
        }
        foreach (var element in map) items.Find(cell => cell.gameObject.Name == $"{GuildSlaySkillItem.KeyOf(element)}")?.Data = element;
        onCallbackValue(0);
    }

    public void OnPress(SceneObject go, bool state)
    {
        Log.Info(state ? "第一个" : "松开");
        if (state && UnderPointer is { } first)
        {
            OnClick(first);
            return;
        }
        isLink = false;
        if (state) ClearSelectItems();
        else if (selectItem.Count > 0 && GuildSlayFightView.Existing is { IsActivity: true }) GuildSlayControl.Instance.Att(GetLink());
    }

    public void OnDrag(SceneObject go, Vector2 delta)
    {
        if (UnderPointer is not { } cell) return;
        Log.Info("路过");
        OnClick(cell);
    }

    /// <summary>Offers a cell to the link. One that does not fit is passed over, and the link may still go on.</summary>
    public void OnClick(GuildSlaySkillItem item)
    {
        helpObj.SetActive(false);
        if (!isLink) ClearSelectItems();
        isLink = true;
        if (item.Data is not { } element || selectItem.Contains(item)) return;
        if (selectItem is [.., var last])
        {
            if (!item.MayFollow(last)) return;
            var (from, to) = (GuildSlaySkillItem.KeyOf(last.Data!), GuildSlaySkillItem.KeyOf(element));
            linkObj.Find($"{Math.Min(from, to) * 100 + Math.Max(from, to)}")?.SetActive(true);
        }
        selectItem.Add(item);
        item.IsSelect = true;
        var harm = BaseDataMgr.instance.GetDataListByType<SysGuildSlayDamageVo>().FirstOrDefault(row => row.elem == element.type && row.num == selectItem.Count);
        onCallbackValue(Cheered(harm?.damage ?? 0, GuildSlayMode.Instance.GuwuCount));
    }

    /// <summary>Each cheer adds a tenth.</summary>
    public static uint Cheered(uint damage, int cheers) => (uint)MathF.Round((cheers / 10f + 1) * damage, MidpointRounding.AwayFromZero);

    public void ClearSelectItems()
    {
        selectItem.ForEach(static cell => cell.IsSelect = false);
        selectItem.Clear();
        ClearLink();
    }

    public void ClearLink()
    {
        foreach (var segment in linkObj.Children) segment.SetActive(false);
    }

    public List<PKeyValue> GetLink() => selectItem.ConvertAll(static cell => new PKeyValue { key = cell.Data!.x, val = cell.Data.y });

    /// <summary>Once, the marker runs along a link: the first that one pass over the board finds, which need not be the longest.</summary>
    public void DoHelp()
    {
        if (DoHelpOk) return;
        DoHelpOk = true;
        if (items.Find(static cell => cell.Data?.type == HintedKind) is not { } first) return;
        List<GuildSlaySkillItem> chain = [first];
        foreach (var cell in items)
            if (!chain.Contains(cell) && cell.MayFollow(chain[^1])) chain.Add(cell);
        if (chain.Count < 2) return;
        helpObj.SetActive(true);
        helpObj.Transform.Position = first.gameObject.Transform.Position;
        RunTo(1);

        void RunTo(int next)
        {
            if (next == chain.Count) helpObj.SetActive(false);
            else Tweens.Move(helpObj, chain[next].gameObject.Transform.Position, HintStep).Then(() => RunTo(next + 1));
        }
    }
}

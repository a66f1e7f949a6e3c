namespace com.game.module.Collections;

/// <summary>How the evolving of mounts and of pets differ. All but the item and the command are keys of texts.</summary>
/// <param name="Aid">The item that may help an attempt.</param>
/// <param name="Command">Under which the offer to buy what is missing is remembered.</param>
public sealed record EvolveTerms(uint Aid, string Command, string BonusNow, string BonusNext, string AtTheTop, string NoAid);

/// <summary>Raises the stars of the chosen entry, once or until something runs out. Each reply sends the next attempt.</summary>
public abstract partial class EvolvePage<T> : GrowthPage<T> where T : EvolvePage<T>, new()
{
    private const string Gained = "30062", Missed = "30063";
    private const float Whole = 10_000, AloneX = 12, BesideAutoX = -100, ButtonsY = -21;

    [Child("stars/{0}", Collectible.TopStar)] private Sprite[] stars;
    [Child("attrs/attr/lab_cur")] private Label lab_cur;
    [Child("attrs/attr/lab_next")] private Label lab_next;
    [Child] private SceneObject info, none;
    [Child("info/lab_value")] private Label lab_value;
    [Child("info/item1/icon")] private ItemContainer starItem;
    [Child("info/item1/lab_num")] private Label starCount;
    [Child("info/item2/icon")] private ItemContainer aidItem;
    [Child("info/item2/lab_num")] private Label aidCount;
    [Child("info/btn_evolve")] private Button btn_evolve;
    [Child("info/btn_auto")] private Button btn_auto;
    [Child("info/ckb_auto_buy")] private Toggle ckb_auto_buy;
    [Child("info/ckb_use_goods")] private Toggle ckb_use_goods;

    /// <summary>The star before an attempt, by which a reply is known for a success.</summary>
    private int m_Star;

    public bool isAutoClick { get; private set; }

    protected abstract EvolveTerms Terms { get; }

    public void OnStopAuto() => SetAuto(false);

    public override void OnSelectChange()
    {
        OnStopAuto();
        m_Star = Shown?.star ?? 0;
        UpdateInfo();
    }

    protected abstract string RateText(Collectible one, StarStep step);

    protected abstract string UnownedValue(float value);

    protected override void Init()
    {
        base.Init();
        btn_evolve.onClick = WithShown(OnEvolveClick);
        btn_auto.onClick = WithShown(one => Try(one, goesOn: true));
    }

    /// <summary>A run that the page was left in is over.</summary>
    protected override void HandleAfterOpenView()
    {
        base.HandleAfterOpenView();
        WhileOpen.StopWithLink(OnStopAuto);
        OnSelectChange();
    }

    protected override void Show(Collectible one)
    {
        base.Show(one);
        var now = one.StarAt(one.star);
        var next = one.star < Collectible.TopStar ? one.StarAt(one.star + 1) : null;
        lab_cur.Text = Word(Terms.BonusNow, VoUtils.GetAttrPercent((ulong)(now?.Bonus ?? 0)));
        lab_next.Text = next == null ? "" : Word(Terms.BonusNext, VoUtils.GetAttrPercent((ulong)next.Bonus));
        ShowTalents(one, (row, talent, _) => ShowTalent(row, talent, one.hav, now, next));
        foreach (var (i, mark) in stars.Index()) ShowStar(mark, isBlue: i is <= 3 or 7, isLit: i < one.star);
        btn_evolve.isEnabled = btn_auto.isEnabled = one.hav;
        aidItem.Show(Terms.Aid);
        if (now != null) lab_value.Text = RateText(one, now);
        ShowCost(one);
    }

    /// <summary>An attempt has been answered, perhaps one for an entry that is no longer shown.</summary>
    internal void OnEvolved(uint id)
    {
        if (!IsOpened || Shown is not { } one || one.Id != id) return;
        var mark = stars[Math.Clamp(Math.Max(m_Star, one.star), 1, stars.Length) - 1];
        EffectMgr.Instance.CreateUIEffect(one.star > m_Star ? Gained : Missed, mark.Transform.Position);
        m_Star = one.star;
        Show(one);
        if (isAutoClick && CostOf(one) != null) Try(one, goesOn: true);
        else OnStopAuto();
    }

    private static (uint Item, int Count)? CostOf(Collectible one) =>
        one.star < Collectible.TopStar && one.StarAt(one.star)?.Goods is [var item, var count, ..] ? ((uint)item, count) : null;

    private static void ShowStar(Sprite mark, bool isBlue, bool isLit)
    {
        mark.SpriteName = isBlue ? "star08" : isLit ? "star07" : "star03";
        mark.Grey = isBlue && !isLit;
    }

    private void ShowTalent(SceneObject row, TrainedValue talent, bool isOwned, StarStep? now, StarStep? next)
    {
        var value = VoUtils.GetFactor(talent.Type) * talent.Value;
        var figure = isOwned ? VoUtils.GetAttrValue(talent.Type, 0, (uint)value) : UnownedValue(value);
        row.Get<Label>("lab_name")!.Text = $"{VoUtils.GetRoleAttr((int)talent.Type)}:{figure}";
        row.Get<Label>("lab_cur")!.Text = $"+{(uint)(value * (now?.Bonus ?? 0) / Whole)}";
        row.Get<Label>("lab_next")!.Text = next == null ? "" : $"+{(uint)(value * next.Bonus / Whole)}";
    }

    private void ShowCost(Collectible one)
    {
        var cost = CostOf(one);
        none.SetActive(cost == null);
        info.SetActive(cost != null);
        if (cost is not var (item, count)) return;
        starItem.Show(item);
        starCount.Text = $"{Holdings.Count(item)}/{count}";
        aidCount.Text = $"{Holdings.Count(Terms.Aid)}/1";
    }

    private void OnEvolveClick(Collectible one)
    {
        if (isAutoClick) OnStopAuto();
        else Try(one, goesOn: false);
    }

    private void Try(Collectible one, bool goesOn)
    {
        if (CostOf(one) is not var (item, count)) Refuse(Terms.AtTheTop);
        else if (Holdings.Count(item) < count) OfferMissing(one, item, goesOn);
        else if (ckb_use_goods.Value && Holdings.Count(Terms.Aid) == 0) Refuse(Terms.NoAid);
        else Send(one, goesOn);
    }

    private void Refuse(string reason)
    {
        OnStopAuto();
        MessageManager.Show(Word(reason));
    }

    private void OfferMissing(Collectible one, uint item, bool goesOn)
    {
        if (ckb_auto_buy.Value)
        {
            MallMode.Instance.ShowAutoBuyView(item, Terms.Command, true, () => Send(one, goesOn), OnStopAuto);
            return;
        }
        OnStopAuto();
        GoodsGuideToGetView.Instance.OpenTheView(item);
    }

    private void Send(Collectible one, bool goesOn)
    {
        one.Evolve(ckb_auto_buy.Value, ckb_use_goods.Value);
        SetAuto(goesOn);
    }

    private void SetAuto(bool isOn)
    {
        isAutoClick = isOn;
        if (gameObject == null) return;
        btn_evolve.label!.Text = Word(isOn ? "MountEvolveView_500" : "MountEvolveView_600");
        btn_evolve.Transform.LocalPosition = new(isOn ? AloneX : BesideAutoX, ButtonsY, 0);
        btn_auto.SetActive(!isOn);
    }
}

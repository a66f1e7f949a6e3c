namespace com.game.module.marry;

/// <summary>Faith: gifts raise the player's level of it, and the couple's two levels together raise what it grants.</summary>
[InTemplate(MarryLifeView.Template, "right/xinyang")]
public sealed partial class LoveFaithView : SimpleView
{
    [Child("left/xinyang")] private Label xinyang;
    [Child("left/xinyangadd")] private Label xinyangadd;
    [Child("left/xinyanggrade")] private Label xinyanggrade;
    [Child("left/othergrade")] private Label othergrade;
    [Child("left/reminder")] private Label remindertxt;
    [Child("left/rule")] private Button btn_rule;
    [Child("right/attr/Grid/{0}", 8)] private Label[] attrnames;
    [Child("right/advance")] private SceneObject advance;
    [Child("right/none")] private SceneObject none;
    [Child("right/advance/zhi")] private ProgressBar slider;
    [Child("right/advance/zhi/txt")] private Label slidertxt;
    [Child("right/advance/use/Label")] private Label cost;
    [Child("right/advance/btn_up")] private Button btn_donate;
    [Child("right/advance/btn_upauto")] private Button btn_autodonate;
    [Child("right/advance/btn_stop")] private Button btn_stop;

    /// <summary>The row of the player's level, which names the gift; none until the server has told.</summary>
    private SysLoveBelief? row;

    private AutoRun run = null!;
    private int level;

    private static LoveMode Mode => LoveMode.Instance;
    private static List<SysLoveBelief> Levels => BaseDataMgr.instance.GetDataListByType<SysLoveBelief>();

    private int Held => GoodsMode.Instance.getGoodsCountInBag((uint)row!.goods[0]);
    private bool HasEnough => Held >= row!.goods[1];

    public override void Show()
    {
        base.Show();
        run.Stop();
    }

    public void OnJJClick(SceneObject? go)
    {
        if (row == null) return;
        run.Stop();
        if (HasEnough) LoveControl.Instance.LoveDonateRequest(); else GoodsGuideToGetView.Instance.OpenTheView(MarryMode.Candle);
    }

    public void OpenViewmsg(ushort myLvl, ushort loveLvl, uint myFaith)
    {
        var next = Levels.ElementAtOrDefault(myLvl);
        level = myLvl;
        row = Levels[Math.Clamp(myLvl - 1, 0, Levels.Count - 1)];
        advance.SetActive(next != null);
        none.SetActive(next == null);
        btn_donate.isEnabled = btn_autodonate.isEnabled = !MeVo.instance.IsSingleDog;
        xinyanggrade.Text = Line("LoveFaithView_200", myLvl);
        othergrade.Text = Line("LoveFaithView_300", loveLvl);
        var bonus = ShowTiers(myLvl + loveLvl);
        foreach (var (label, gain) in attrnames.Zip(row.add))
        {
            var value = myLvl == 0 ? 0 : gain[1] + gain[1] * bonus / 10000f;
            label.Text = Caption(PlayerConst.getPropertyNameById((PropertyConst)gain[0], false) + "：") + ColorConst.GreenText(FormattableString.Invariant($"{value:G7}"));
        }
        if (next == null) return;
        slider.Value = (float)myFaith / next.believe;
        slidertxt.Text = $"{myFaith}/{next.believe}";
        ShowCost();
    }

    protected override void Init()
    {
        run = new(btn_donate, btn_autodonate, btn_stop, _ => Donate());
        btn_donate.onClick = OnJJClick;
        btn_rule.onClick = static _ => RulesView.instance.ShowWindow(UIGuideConst.UI_LOVEFAITH);
    }

    protected override void OnRegiest()
    {
        WhileOpen.Listen(Mode, Handle);
        WhileOpen.Listen(GoodsMode.Instance, ShowCost, GoodsMode.UPDATE_GOODS);
        WhileOpen.StopWithLink(run.Stop);
    }

    protected override void AskServer() => LoveControl.Instance.LoveFaithRequest();

    private static string Caption(string words) => $"[675446]{words}[-]";

    private static string Line(string key, object value) => $"{Caption(Word(key))}[4e321e]{value}[-]";

    private void Handle(object sender, int code)
    {
        if (code == LoveMode.UPDATE_LoveFaith && Mode.lfmsg is { } faith) OpenViewmsg(faith.myLvl, faith.loveLvl, faith.myFaith);
        else if (code == LoveMode.UPDATE_LoveDonateRefused) run.Stop();
        else if (code == LoveMode.UPDATE_LoveDonate && Mode.ldmsg is { } gift)
        {
            if (run.IsOn) GoOn(gift.myLvl);
            OpenViewmsg(gift.myLvl, gift.loveLvl, gift.myFaith);
        }
    }

    private void GoOn(int now)
    {
        if (now == level) run.GoOn();
        else
        {
            MessageManager.Show(Word("LoveFaithView_100"));
            run.Stop();
        }
    }

    private bool Donate()
    {
        if (row == null) return false;
        if (HasEnough) LoveControl.Instance.LoveDonateRequest(); else MessageManager.Show(Word("LoveFaithView_900"));
        return HasEnough;
    }

    /// <returns>The bonus that has been reached, in hundredths of a percent.</returns>
    private int ShowTiers(int together)
    {
        var tiers = BaseDataMgr.instance.GetDataListByType<SysLoveBeliefLvl>();
        var bonus = tiers.FindLast(tier => tier.lvl <= together)?.lvl_add ?? 0;
        var next = tiers.Find(tier => tier.lvl > together);
        xinyang.Text = Line("LoveFaithView_400", $"{bonus / 100}%");
        xinyangadd.Text = ColorConst.GreenText($"{next?.lvl_add / 100}%");
        xinyangadd.Object.SetActive(next is { lvl_add: not 0 });
        remindertxt.Text = next == null ? Word("LoveFaithView.LastTier") : Word("LoveFaithView_500", next.lvl);
        return bonus;
    }

    private void ShowCost()
    {
        if (row == null || BaseDataMgr.instance.getGoodsVo((uint)row.goods[0]) is not { } gift) return;
        cost.Text = $"{gift.name} x{row.goods[1]}".InQuality(gift.color) + Word(HasEnough ? "LoveFaithView_700" : "LoveFaithView_600", Held);
    }
}

namespace com.game.module.FiveRefine;

/// <summary>What a trial or the red tower has brought: as it is, or twice for diamonds. Closing it leaves the instance.</summary>
public sealed partial class FiveRefineRewardView : WindowView<FiveRefineRewardView>, IEndsWithMap
{
    private const string StarSound = "3013";
    private const int Slots = 3;
    private const float BetweenStars = 0.3f;

    [Child("top/rank_up/body")] private Grid grid;
    [Child("top/rank_up/btn_danbei")] private Button btnFree;
    [Child("top/rank_up/btn_duobei")] private Button btnDouble;
    [Child("top/rank_up/btn_duobei/reward/num")] private Label price;
    [Child("top/none")] private SceneObject none;
    [Child("top/txt1")] private Label txt1;
    [Child("top/txt2")] private Label txt2;
    [Child("head")] private SceneObject headGO;
    [Child("winHead")] private SceneObject winHeadGo;

    private List<PGoodsSimple> rewardList = [];
    private string txt1Str = "", txt2Str = "";
    private ulong doubleDiam;
    private Action? btnFreeCallBack, btnDoubleCallback;

    public override string url => "UI/FiveRefine/FiveRefineRewardView.assetbundle";
    public override bool IsShowMoney => rewardList.Count > 0;

    public void OpenView(DungeonTrialRewardMsg_8_42 msg)
    {
        var waves = $"{msg.info.wave}/{msg.info.waveSum}";
        OpenView(msg.goods,
            Word("FiveRefineRewardView_500") + ColorConst.GreenText($"{msg.info.energyCost}"),
            Word("FiveRefineRewardView_600") + (msg.info.wave < msg.info.waveSum ? ColorConst.RedText(waves) : ColorConst.GreenText(waves)),
            PriceOfDouble(msg.goods),
            static () => FiveRefineMode.Instance.GetReward(FiveRefineMode.REWARD_FREE),
            static () => FiveRefineMode.Instance.GetReward(FiveRefineMode.REWARD_DOUBLE), true);
    }

    /// <param name="isShowBtnDamage">This panel has no such button.</param>
    public void OpenView(
        List<PGoodsSimple> rewardList, string txt1, string txt2, ulong doubleDiam, Action? btnFreeCallBack, Action? btnDoubleCallback, bool isShowBtnDamage)
    {
        this.rewardList = rewardList;
        txt1Str = txt1;
        txt2Str = txt2;
        this.doubleDiam = doubleDiam;
        this.btnFreeCallBack = btnFreeCallBack;
        this.btnDoubleCallback = btnDoubleCallback;
        OpenView();
    }

    public static uint PriceOfDouble(IEnumerable<PGoodsSimple> goods) =>
        new RewardConfigVo("", RewardConfigVo.StonePrices, 0).GetDoublePrice((uint)goods.Sum(static one => one.count));

    protected override void Init()
    {
        btnFree.onClick = _ => FreeOnClick();
        btnDouble.onClick = _ => DoubleOnClick();
    }

    protected override void HandleAfterOpenView()
    {
        txt1.Text = txt1Str;
        txt2.Text = txt2Str;
        price.Text = $"{doubleDiam}";
        txt1.Object.SetActive(txt1Str != "");
        txt2.Object.SetActive(txt2Str != "");
        for (var i = 0; i < Slots; i++)
        {
            var slot = grid.Object.Get<ItemContainer>($"item{i + 1}")!;
            slot.SetActive(i < rewardList.Count);
            if (i >= rewardList.Count) continue;
            slot.Show(rewardList[i]);
            slot.Object.Get<Label>("name")!.Text = GoodsNames.Plain(rewardList[i].id);
        }
        grid.Reposition();
        btnDouble.SetActive(rewardList.Count > 0);
        none.SetActive(rewardList.Count == 0);
    }

    protected override void HandleBeforeCloseView()
    {
        btnFreeCallBack = null;
        btnDoubleCallback = null;
        DamageInfoView.ClearCacheDamage();
        if (!MapMode.IsChangingScene && MapParser.Instance is { MapVo.type: not (MapTypeConst.CITY_MAP or MapTypeConst.WILD_BOSS_MAP) })
            CopyMode.Instance.ApplyQuitCopy();
    }

    public void FreeOnClick() => CloseAfter(rewardList.Count > 0 ? btnFreeCallBack : null);

    public void DoubleOnClick()
    {
        if (CopyPointMode.CheckDiamondsForDouble(uint.CreateSaturating(doubleDiam))) CloseAfter(btnDoubleCallback);
    }

    public void CloseOnClick() => CloseAfter(btnFreeCallBack);

    /// <summary>For scripts: stars that drop in one by one, in the place of the title.</summary>
    public void ShowStars(int grade)
    {
        headGO.SetActive(false);
        Drop(winHeadGo);
        foreach (var star in Enumerable.Range(1, Math.Clamp(grade, 0, FiveRefineMode.MAX_GRADE)))
            WhileOpen.Run(Light(star));

        System.Collections.IEnumerator Light(int star)
        {
            yield return Wait.Seconds((star - 1) * BetweenStars);
            Drop(winHeadGo.Find($"stars/{star}")!, () => FindChild($"winHead/stars/gray{star}/30042")?.SetActive(true));
            SoundMgr.Instance.PlayUIAudio(StarSound, mustPlay: star > 1);
        }
    }

    /// <summary>Shows something large, and lets it shrink into place.</summary>
    internal static void Drop(SceneObject thing, Action? landed = null)
    {
        const float seconds = 0.2f, large = 3;
        thing.SetActive(true);
        thing.Transform.LocalScale = new(large);
        Tweens.Scale(thing, new(1), seconds).Then(() => landed?.Invoke());
    }

    private void CloseAfter(Action? claim)
    {
        claim?.Invoke();
        CloseView();
    }
}

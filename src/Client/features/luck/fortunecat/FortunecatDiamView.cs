namespace com.game.module.FortuneCat;

/// <summary>The diamond cat takes one of three stakes and gives it back multiplied.</summary>
[InTemplate("UI/Fortunecat/Fortunecatview.assetbundle", "diam")]
public sealed partial class FortunecatDiamView : CatPage<FortunecatDiamView>
{
    private const int Stakes = 3, Hour = 3600;

    [Child("choujiang/btn_choice/desc1")] private SceneObject idleText;
    [Child("choujiang/btn_choice/desc2")] private Label stakeText;
    [Child("choujiang/times")] private Label times;
    [Child("choujiang/time")] private Label time;
    [Child("bg/Texture1")] private SceneObject boundCat;
    [Child("bg/Texture2")] private SceneObject diamondCat;
    [Child("bg/Label")] private Label total;

    private Button[] stakes = [];

    private bool isPlaying => Wheel.IsSpinning || WhileOpen.IsAsking;

    public override int panelID => UIGuideConst.UI_FORTUNECAT;

    /// <summary>All hours that are left, also those of whole days.</summary>
    public string GetDownCountStr() => Mode.pLuckyVo is not { } cat ? "" : Deadline.At(cat.endTime).SecondsLeft is > 0 and var left
        ? $"{left / Hour:D2}{Word("FortunecatDiamView_1300")} {left / 60 % 60:D2}{Word("FortunecatDiamView_1400")} {left % 60:D2}{Word("FortunecatDiamView_1500")}"
        : Word("FortunecatDiamView_1200");

    protected override void Init()
    {
        base.Init();
        stakes = [.. Enumerable.Range(1, Stakes).Select(number => FindInChild<Button>($"choujiang/{number}")!)];
        foreach (var (index, button) in stakes.Index()) button.onClick = _ => OnYesClick(index);
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, () => UpdateTimeAndReward("FortunecatDiamView_400"), FortunecatMode.UPDATE_CODE_1);
        WhileOpen.Listen(Mode, Spin, FortunecatMode.UPDATE_CODE_2);
        WhileOpen.Listen(Mode, () => WhileOpen.After(isPlaying ? ArrowWheel.Seconds : 0, UpdateLog), FortunecatMode.UPDATE_CODE_3); // it would give the result away
        Rest();
        UpdateTimeAndReward("FortunecatDiamView_300");
        UpdateLog();
        FortunecatControl.Instance.GiftLuckyCatInfoMsg();
    }

    protected override void OnRotationEnd()
    {
        if (Mode.giftDrawLuckyCat is { } won) CommonNewItemsAlertView.Instance.Show([Rewards.One(won.goodsId, won.num)]);
        Rest();
    }

    private void UpdateTimeAndReward(string totalKey)
    {
        if (Mode.pLuckyVo is not { } cat) return;
        ShowRates(cat.rewardList, "FortunecatDiamView_700");
        total.Text = Word(totalKey, ColorConst.GreenText($"{cat.sumTimes}"));
        diamondCat.SetActive(cat.rewardList is [{ key: GoodsConst.DIAM_GOODS_ID }, ..]);
        boundCat.SetActive(!diamondCat.ActiveSelf);
        foreach (var (index, button) in stakes.Index())
        {
            button.SetActive(index < cat.priceList.Count);
            button.label!.Text = $"{cat.priceList.ElementAtOrDefault(index)}";
        }
        ShowDrawsLeft(cat);
        WhileOpen.CountDown(time, Deadline.At(cat.endTime), left => left == 0
            ? ColorConst.RedText(Word("FortunecatDiamView_1000"))
            : $"{ColorConst.Color1Text(Word("FortunecatDiamView_1100"))} {ColorConst.GreenText(GetDownCountStr())}");
    }

    private void ShowDrawsLeft(PLuckyCat cat) => times.Text = cat.times < cat.sumTimes
        ? $"{ColorConst.Color1Text(Word("FortunecatDiamView_800"))} {ColorConst.GreenText($"{cat.sumTimes - cat.times}")}"
        : $"{ColorConst.Color1Text(Word("FortunecatDiamView_900"))} {ColorConst.RedText("0")}";

    private void UpdateLog()
    {
        log.ShowLines(Mode.PLuckyCatLoglist.Select(static line =>
            LogLine("FortunecatDiamView_600", line.name, line.price + Word("FortunecatDiamView_500"), line.rate, line.goodsId, line.num)));
        log.ScrollToStartIfNew();
    }

    private void OnYesClick(int index)
    {
        if (isPlaying || Mode.pLuckyVo is not { } cat || index >= cat.priceList.Count) return;
        if (cat.times >= cat.sumTimes)
        {
            MessageManager.Show(Word("FortunecatDiamView_1700"));
            return;
        }
        var stake = cat.priceList[index];
        ShowStake(stake);
        WhileOpen.Choose(Word("FortunecatDiamView_1800", stake),
            () => WhileOpen.Ask<GiftDrawLuckyCatMsg_29_121>(Module_29.write_29_121(cat.id, stake), failed: Rest), no: Rest, tick: "FortuneCatStake");
    }

    private void Spin()
    {
        ShowDrawsLeft(Mode.pLuckyVo!);
        TurnToIndex(Math.Max(0, Mode.pLuckyVo!.rewardList.FindLastIndex(static field => field.val == Mode.getrate)));
    }

    private void Rest()
    {
        if (gameObject != null) ShowStake(null);
    }

    private void ShowStake(uint? stake)
    {
        idleText.SetActive(stake == null);
        stakeText.Object.SetActive(stake != null);
        stakeText.Text = $"{stake}";
    }
}

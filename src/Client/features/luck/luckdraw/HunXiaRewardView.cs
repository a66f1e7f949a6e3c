namespace com.game.module.LuckDraw;

/// <summary>The prizes of a ten-draw or of a soul chest fly into a ring, the last one first.</summary>
public sealed partial class HunXiaRewardView : DrawResultView<HunXiaRewardView>
{
    private const float FlashSeconds = 1, FastTurn = 0.5f, SlowTurn = 1;

    /// <summary>Places on the ring: eight until the first ten-draw.</summary>
    [OfPlayer(8)] private static int rewardNum = 8;

    [Child("icon/{0}", 10)] private ItemContainer[] places;
    [Child("pic2")] private RotationTween pic2tr;
    [Child("btn_again/specialPrice")] private Label lab_specialPrice;
    [Child] private Label price;
    [Child("price/jb")] private Sprite coin;
    [Child] private SceneObject flash;

    private List<PGift> reward = [];
    private bool canClose;

    public override string url => "UI/LuckDraw/HunXiaRewardView.assetbundle";

    public void OpenView(List<PGift> reward)
    {
        this.reward = [.. reward.Take(10)];
        if (!IsOpened) OpenView();
        else if (isInited) ShowBoxOpenEffect();
    }

    protected override void Init()
    {
        var isTen = DrawPool.IsTen(Mode.LuckDrawType);
        if (isTen)
        {
            rewardNum = places.Length;
            btn_again.label!.Text = Word("LuckDraw.BuyAgainTenth");
        }
        price.Text = $"{Mode.PriceOf(isTen ? Mode.LuckDrawType : LuckDrawTypeEnum.Trump)}";
        coin.SpriteName = StoreShopConst.getMoneyIconByMoneyType(isTen ? StoreShopConst.MoneyType.Diamond : StoreShopConst.MoneyType.Diam_Bind_First);
        btn_ok.onClick = _ =>
        {
            if (!canClose) return;
            ShareAndClose();
            LuckDrawView.Instance.OpenView();
        };
        btn_again.onClick = _ =>
        {
            if (canClose) Mode.LuckDraw(DrawPool.IsTen(Mode.LuckDrawType) ? Mode.LuckDrawType : LuckDrawTypeEnum.Trump);
        };
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, ShowSpecialPrice, LuckDrawMode.UPDATE_UPDATE_LUCKDRAW_TYPE, LuckDrawMode.UPDATE_LUCKDRAW_INFO);
        ShowSpecialPrice();
        ShowBoxOpenEffect();
    }

    private void ShowSpecialPrice() => lab_specialPrice.ShowSpecialPrice(Mode.LuckDrawType == LuckDrawTypeEnum.EquipTen);

    private void ShowBoxOpenEffect()
    {
        canClose = false;
        Reveal.Stop(WhileOpen);
        WhileOpen.Stop(DelayInitItem);
        places.HideAll();
        ShowBox(true);
        WhileOpen.After(BoxSeconds, InitItem);
    }

    private void InitItem()
    {
        Sparkle.Play(flash, EffectId.UI_HunXiaOpen);
        pic2tr.Duration = FastTurn;
        WhileOpen.After(FlashSeconds, DelayInitItem);
    }

    private void DelayInitItem() =>
        new Reveal(Fly) { Flight = PrizeSlot.Flight, Landed = Land, Done = Finish }.Play(WhileOpen, reward.Count, lastFirst: true);

    private void Fly(int place)
    {
        if (place < reward.Count - 1) ShowPurses();
        places[place].FlyToRing(place, Math.Max(rewardNum, reward.Count));
        places[place].ShowPrize(reward[place]);
    }

    private void Land(int place, Action next)
    {
        places[place].Flash();
        CheckItem(reward[place], next);
        if (place != 1) return;
        CallOnce(ref closeCallback);
        canClose = true;
    }

    private void Finish()
    {
        canClose = true;
        pic2tr.Duration = SlowTurn;
        ShowPurses();
    }

    /// <summary>This window has covered them, and so does each showcase.</summary>
    private static void ShowPurses()
    {
        if (MoneyView.Existing is not { IsOpened: true, gameObject.ActiveSelf: true }) MoneyView.Instance.OpenView();
    }

    /// <summary>A treasure or a special prize holds the reveal until its showcase has closed.</summary>
    private static void CheckItem(PGift gift, Action next)
    {
        if (IsTreasure(gift))
        {
            isRewardHaveTrump = true;
            CommonGetTreasureView.Instance.OpenGetTrump(TrumpLogic.CreatePTrump(gift.trumpId != 0 ? gift.trumpId : gift.id, 1, gift.star, 0), next, true);
        }
        else if (Mode.isShowSpecial(gift.id)) CommonGetTreasureView.Instance.OpenGetSpecialFromChoujiang(gift, gift.num, next, false, true);
        else
        {
            SoundMgr.Instance.PlayUIAudio(Chime, 0, mustPlay: true);
            next();
        }
    }
}

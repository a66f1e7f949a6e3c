namespace Lanternvale.Roads;

public sealed class CardFlipRoads : Road
{
    private const uint Gift = 901001;

    private static PGoodsSimple Prize => DrawGiftVo.Instance.cardList[0];

    public void Any_card_holds_the_prize_and_closing_claims_it()
    {
        UseGift();
        Expect(() => Prize.bind, (byte)1); // as the gift
        Station("dealt");
        Strip("shuffle", 3.2f);
        Click("3/Beimian");
        Expect(() => Find<ItemContainer>("3/kapai/item").GoodsId, Prize.id);
        Wait(0.4f);
        Station("picked");
        Rises(() => Hero.Count(Prize.id), () => Click("bottom/btn_close"));
        Toast("GoodsMode_700");
        Expect(() => !MapMode.AIPause);
    }

    public void Left_alone_it_picks_and_closes()
    {
        UseGift();
        Until(() => IsShown("win/quit"), 8);
        Rises(() => Hero.Count(Prize.id), () => Closed<DrawGiftView>());
    }

    public void Closed_by_something_else_it_claims_all_the_same()
    {
        UseGift();
        Rises(() => Hero.Count(Prize.id), () => ViewManager.CloseAllView(false));
    }

    public void A_claim_that_is_lost_with_the_link_is_made_again()
    {
        UseGift();
        Rises(() => Hero.Count(Prize.id), () =>
        {
            Open(() => Hero.Session!.Drop());
            Until(static () => !AppNet.main.connected, 5);
            Open(Opened<DrawGiftView>().CloseView);
            Until(static () => AppNet.main.connected, 20);
            Wait(3);
        });
    }

    public void Who_leaves_before_the_claim_finds_the_prize_at_the_return()
    {
        UseGift();
        var hero = Hero;
        var prize = Prize.id;
        var account = Hero.Session!.Account;
        Rises(() => hero.Count(prize), () =>
        {
            Open(() => hero.Session!.Drop());
            Advance(TimeSpan.FromSeconds(61)); // the hero has gone
            Open(() => AppNet.main.ShowSDKLoginView(true));
            Opened<LoginView>(20);
            Trip.SignIn(account, world: 1, new(IsVeteran: false));
        });
    }

    public void A_long_loss_of_the_link_brings_the_prize_once_and_without_a_refusal()
    {
        UseGift();
        var (hero, prize) = (Hero, Prize);
        Rises(() => hero.Count(prize.id), () =>
        {
            Open(() => hero.Session!.Drop());
            Until(static () => !AppNet.main.connected, 5);
            Open(Opened<DrawGiftView>().CloseView);
            Advance(TimeSpan.FromSeconds(61)); // the hero has gone
            Until(static () => AppNet.main.connected, 20);
            Wait(3);
        });
        Sent("5_32");
        Expect(() => !Trip.Toasts.Exists(static toast => Words.Holds(toast, ErrorCodeManager.GetErrorDesc((ushort)No.NotNow.Code))));
    }

    private void Opens(DrawGiftView _)
    {
        Hero.Give(Item(Gift));
        Until(() => GoodsMode.Instance.GetPGoodsByGoodsId(Gift) != null, 5);
        GoodsControl.Instance.UseDrawGift(GoodsMode.Instance.GetPGoodsByGoodsId(Gift)!.id);
    }

    private void UseGift()
    {
        AsBeginner();
        Hero.Give(Item(Gift, bound: true));
        Click("GoodsMindUseView/btn_use");
        Opened<DrawGiftView>();
    }
}

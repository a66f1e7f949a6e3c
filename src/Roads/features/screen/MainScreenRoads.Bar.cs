using System.Numerics;
using static com.game.module.main.BarButton;

namespace Lanternvale.Roads;

// The feature bar, tried with buttons of the roads' own.
public sealed partial class MainScreenRoads
{
    /// <summary>Every feature is open and every event runs.</summary>
    public static void TurnAllButtonsOn()
    {
        var ids = Enum.GetValues<BarButton>().Except([btn_welfare, btn_cafe, btn_chongzhi]);
        Use([.. ids.Select(static id => new Trial(id) { Ends = Deadline.In(3725, ClockKind.Server), IsOn = true })]);
        foreach (var button in Bar.Buttons.All) button.Offer(button.Id is not (btn_cafe or btn_chongzhi));
    }

    public void With_all_buttons_on_each_has_its_own_sign_and_can_be_reached()
    {
        AsVeteran(level: 47);
        Station("veteran");
        TurnAllButtonsOn();
        Wait(1);
        Station("all");
        var signs = MainView.Instance.gameObject!.GetAllBelow<Button>(includeInactive: true)
            .Select(static button => (button.Object.Name, Sign: button.Object.Get<Sprite>("background")?.SpriteName))
            .Where(static one => one.Sign?.StartsWith("menu_") == true);
        Expect(() => signs.Distinct().GroupBy(static one => one.Sign).Where(static same => same.Count() > 1).Select(static same => same.Key).FirstOrDefault(), null);

        Click("btn_welfare");
        Expect(() => Find<Sprite>("kuang").Width, 4 * 70);
        Station("gifts");
        Click("btn_hook");
        Click("btn_welfare");
        Gone("btn_hook");
        Click("btn_welfare");
        Press(Key.Back);
        Gone("btn_hook");
        Click("btn_welfare");
        RaiseMenu();
        LowerMenu();
        See("btn_welfare");
        Gone("btn_hook");
        foreach (var button in Bar.Buttons.All.ToArray().OfType<Trial>().Where(static button => button.Row.Place == BarPlace.Rows))
            Rises(() => button.Clicks, () => Click(button.Node!));
        Station("scrolled");
    }

    public void The_small_gifts_stay_while_gains_float_past_and_a_window_waits_for_them()
    {
        AsVeteran();
        Click("btn_welfare");
        Open(static () => GetItemView.Instance.Float([Rewards.One(GoodsConst.GOLD_GOODS_ID)]));
        Opened<GetItemView>();
        Closed<GetItemView>();
        Turns.Await(static () => MailView.Instance.OpenView());
        Wait(3);
        Expect(() => IsShown("btn_hook") && !IsOpen<MailView>());
        Opened<MailView>(seconds: 10);
        Gone("btn_hook");
    }

    public void A_button_comes_with_its_level_counts_down_and_leaves()
    {
        AsBeginner(level: 15); // fortunes are told from 16
        var fortunes = new Trial(btn_zb) { IsOn = true };
        var tree = new Trial(btn_GodTree) { IsOn = true, Ends = Deadline.In(99 * 3600 + 4, ClockKind.Server), IsLong = true };
        Use(fortunes, tree);
        Gone("btn_zb");
        Wait(1.1f);
        Expect(() => Text("btn_GodTree/label") != "" && tree.Node!.Get<Label>("value")!.Text == "" && tree.Node.Find("effect") != null);
        Reads("btn_GodTree/value", "99:00:00");
        Click("btn_GodTree");
        Expect(() => tree.Clicks == 1 && tree.Node!.Find("effect") == null);

        Hero.SetLevel(Hero.Level + 1);
        See("btn_zb");
        Expect(() => fortunes.Place.X < tree.Place.X); // who comes later stands further left
        tree.IsOn = false;
        Gone("btn_GodTree");

        Click("topright/btn_hide");
        Gone("btn_zb");
        RedDots.Add(MainDot.Divination, static () => true);
        See("btn_show/hhhd");
        Station("folded");
        Click("btn_show");
        See("btn_zb/hhhd");
        Expect(() => fortunes.Node!.Parent!.Transform.LocalPosition.X, -4);
        Station("unfolded");
        Click("btn_zb");
    }

    public void Slots_close_up_and_editions_refuse()
    {
        AsVeteran();
        BarButton[] events = [btn_act_49, btn_act_61, btn_act_62, btn_act_122, btn_act_158, btn_act_171, btn_act_174, btn_act_178, btn_convoy];
        Trial[] paid = [new(btn_chongzhi) { IsOn = true }, new(btn_zhenbaoge) { IsOn = true }, new(btn_czhd)];
        Use([.. Enum.GetValues<BarButton>().Select(id => Array.Find(paid, one => one.Id == id) ?? new Trial(id))]);
        foreach (var button in Bar.Buttons.All) button.Refresh();
        foreach (var id in events) Bar.UpdateExperienceActBtn(Bar.Buttons[id].Row.Activity, true);
        Expect(() => (PlaceOf(btn_act_49), PlaceOf(btn_act_174), PlaceOf(btn_convoy)), (new(126, -60), new(-234, -60), new(66, -120)));
        Expect(() => (PlaceOf(btn_chongzhi), PlaceOf(btn_zhenbaoge)), (new(126, 0), new(66, 0)));
        Bar.SetButtonPosition();
        Expect(() => PlaceOf(btn_halidomActive), new(6, -120));

        Bar.UpdateExperienceActBtn(49, false);
        Bar.UpdateExperienceActBtn(49, true);
        Expect(() => (PlaceOf(btn_act_61), PlaceOf(btn_act_49)), (new(126, -60), new(66, -120)));
        Expect(() => string.Join(',', Bar.openActivityIdList), "61,158,49");

        Hold("btn_chongzhi", seconds: 10.5f);
        Expect(() => paid[0].Held >= 10);
        LoginMode.Instance.PaymentOpened = false;
        Gone("btn_chongzhi");
        Bar.UpdateExperienceActBtn(49, false); // a layout does not bring it back
        Expect(() => !paid[0].IsShown);
        GameConfig.FuncMode = FUNCTION_MODE.TW_CHECK;
        Gone("btn_zhenbaoge");
        See("btn_czhd");
    }

    public void The_function_menu_takes_the_place_of_the_bar_until_a_click_elsewhere()
    {
        AsVeteran();
        Open(() => MainTopGongNengView.Instance.OpenHdOrGnView(false));
        Gone("btn_shangcheng");
        Gone("juese/hp");
        Station("menu");
        Click("btnTeam");
        See("btn_shangcheng");
        See("juese/hp");
    }

    public void An_offer_shows_once_and_only_at_a_good_moment()
    {
        WithOffers();
        AsBeginner(level: 18, stage: HasSeenFirstOffers);
        Open(() => MallMode.Instance.UpdateInitalInfo(new() { done = [], active = [] }));
        Hero.SetLevel(19);
        Opened<VipTipsView>();
        Wait(3);
        Station("teaser");
        Closed<VipTipsView>(seconds: 10);
        Open(Moments.Run<BarLevelUp>);
        Wait(1);
        Closed<VipTipsView>();

        var shown = 0;
        Click("btn_beibao");
        Opened<GoodsView>();
        Open(() => FirstShow.Prompt("trial", () => shown++));
        Click("BagView/btn_close");
        Open(() => FirstShow.Prompt("trial", () => shown++));
        Expect(() => shown, 0);
    }

    public void Two_levels_at_once_bring_the_offers_of_both()
    {
        WithOffers();
        AsBeginner(map: 10001, level: 25, stage: HasSeenFirstOffers);
        Hero.SetLevel(27);
        Expect(() => MainTopRightView.Instance.isfirstBtn_Recharge);
        Hero.SetLevel(29);
        Opened<MouthCardView>();
    }

    public void Offers_of_the_mall_have_their_buttons()
    {
        AsVeteran(level: 78);
        Push(new MallPushGoodsMsg_15_5 { id = 100125, page = 1, countdown = 8 });
        Reads("btn_pushgoods/value", "00:00:0");
        See("btn_pushgoods/hhhd");
        Gone("btn_pushgoods", seconds: 9);

        Hero.SetLevel(79);
        Reads("btn_LevelCard/ok", "01:59:5");
        MallMode.Instance.MallDiscountGoodsMsgList.Add(100158);
        Gone("btn_LevelCard");
    }

    public void A_jump_over_two_levels_with_gifts_reminds_of_the_lower_ones()
    {
        uint[] books = [100039, 100040, 100041];
        AsBeginner(level: 95, stage: hero => hero.Give([.. books.Select(static book => Item(book))]));
        RoleMode.Instance.oldLevel = 95;
        RoleMode.Instance.newLevel = 131;
        var queue = GoodsMindUseView.Instance.pgoods;
        queue.Clear();
        Open(Bar.UpGoodsMindUse);
        Opened<GoodsMindUseView>();
        See("Thick Story Book");
        Expect(() => queue.Exists(static goods => goods.goodsId == 100039) && !queue.Exists(static goods => goods.goodsId == 100041));
    }

    public void An_invitation_is_remembered_for_its_own_day_only()
    {
        AsBeginner();
        Advance(TimeSpan.FromDays(31 - TimeUtil.GetServerDateTime().Day)); // the last day of a long month, which is easily taken for the next one's first
        Until(() => TimeUtil.GetServerDateTime().Day == 31);
        Bar.SetQQInviteLocalValue();
        Expect(Bar.GetQQInviteLocalValue, 1);
        Advance(TimeSpan.FromDays(1));
        Until(() => Bar.GetQQInviteLocalValue() == 0);
    }

    private static Vector2 PlaceOf(BarButton id) => Bar.Buttons[id].Node!.Transform.LocalPosition.AsVector2();

    private static void Use(params Trial[] own)
    {
        Bar.InitButtonOpen(own);
        Bar.updateActBtnState();
    }

    private sealed class Trial(BarButton id) : FeatureButton(id)
    {
        public bool IsOn { get; set; }
        public bool IsLong { get; init; }
        public Deadline? Ends { get; init; }
        public int Clicks { get; private set; }
        public double Held { get; private set; }
        public Vector2 Place => PlaceOf(Id);

        protected override bool IsWanted => IsOn;

        protected override void Open()
        {
            Clicks++;
            Held = SecondsHeld;
        }

        protected override void Tick()
        {
            if (Ends is not { } end) return;
            if (IsLong) LongCountDown((long)end.Moment);
            else if (Node?.Find("value") != null) CountDown(end, TimeUtil.GetTimeHhmmss);
        }
    }
}

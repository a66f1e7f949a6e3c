namespace Lanternvale.Roads;

// The rarer ways of the two result windows.
public sealed partial class LuckDrawRoads
{
    private const uint Kettleby = 202, BrightRuby = 100163, RadiantRuby = 100165, QueensBell = ElfRules.FirstBell + ElfRules.QueenIcicle;

    private static LuckDrawTipsView Result => LuckDrawTipsView.Instance;

    public void A_new_pet_holds_the_ring_and_again_buys_the_pets_chest()
    {
        OpenDraw(static hero => hero.Record<Treasures>().Owned.RemoveAll(static pet => pet.trumpId == Kettleby));
        Mode.LuckDrawType = LuckDrawTypeEnum.Trump;
        Treasures.Give(Hero, Kettleby);
        Push(new ChoujiangSoulChestMsg_33_4 { reward = [Gift(BrightRuby), new() { type = 2, id = Kettleby, num = 1, trumpId = Kettleby }, Gift(100002)] });
        Until(IsOpen<CommonGetTreasureView>, 6);
        Reads("info/name", "Kettleby");
        Wait(1);
        Station("new pet");
        Expect(() => !HunXiaRewardView.Instance.FindChild("icon/0")!.ActiveSelf);
        Click("CommonGetTreasureView/btn");
        SitThrough(() => IsShown("icon/0") && Find<RotationTween>("pic2").Duration == 1);
        Expect(IsOpen<MoneyView>);
        Reads("icon/1/name", "Kettleby");
        Gone("icon/3");
        Reads("price", $"{Mode.PriceOf(LuckDrawTypeEnum.Trump)}");
        Station("three");

        Falls(() => Me.bindingDiamond, () => Click("btn_again")); // asks nothing
        Sent("33_4");
        SitThrough(() => IsShown("icon/4") && IsShown("icon/0") && Find<RotationTween>("pic2").Duration == 1);
        Station("five");
        Click("btn_ok");
        Opened<LuckDrawView>();
    }

    public void An_elf_is_drawn_in_person_and_the_queen_gets_a_showcase()
    {
        OpenDraw();
        Click("btn_ten");
        Rises(() => ElfMode.Instance.m_ElfStoreList.Count, () => Confirm());
        SitThroughRing();
        Expect(() => !Hero.Goods.InBag.Any(static goods => goods.goodsId / 1000 == ElfRules.FirstBell / 1000));
        Click("btn_ok");

        Mode.LuckDrawType = LuckDrawTypeEnum.ElfOnce;
        Hero.GiveElf(ElfRules.QueenIcicle);
        Push(new ChoujiangDoMsg_33_2 { type = 3, drawType = 2, reward = [Gift(QueensBell)] });
        Until(IsOpen<CommonGetTreasureView>, 6);
        Reads("info/name", "Queen Icicle");
        Wait(1);
        Station("queen");
        Click("CommonGetTreasureView/btn");
        Click("btn_ok");
        Opened<LuckDrawView>();
    }

    public void The_hidden_pool_draws_free_and_then_asks_for_diamonds()
    {
        OpenDraw();
        Mode.LuckDraw(LuckDrawTypeEnum.DiamFree);
        SitThrough(() => IsShown("btn_ok"));
        Reads("btn_again/label", "LuckDrawTipsView_700");
        Reads("btn_again/freetime", "00:09:");
        Station("waiting");

        Advance(TimeSpan.FromMinutes(10));
        Mode.GetLuckDrawBaseInfo();
        Reads("btn_again/freetime", "2/3");
        Stays(() => Hero.Count(Currency.Diamonds), () => Click("btn_again"));
        SitThrough(() => IsShown("btn_ok"));
        Click("btn_again");
        Falls(() => Hero.Count(Currency.Diamonds), () => Confirm("MallPuyView_500"));
    }

    public void Ten_prizes_drop_in_two_rows_and_wait_for_a_showcase()
    {
        OpenDraw();
        Mode.LuckDrawType = LuckDrawTypeEnum.EquipTen;
        Push(new ChoujiangDoMsg_33_2 { type = 2, drawType = 2, reward = [.. Enumerable.Range(0, 10).Select(static i => Gift(i == 3 ? RadiantRuby : BrightRuby))] });
        Until(IsOpen<CommonGetTreasureView>, 6);
        Stays(() => Result.FindChild("tenth/item4")!.ActiveSelf, () => Wait(1));
        SitThrough(() => IsShown("btn_ok"));
        See("tenth/item9");
        See("9zhe");
        Reads("btn_again/label", "LuckDraw.BuyAgainTenth");
        Station("two rows");
        Click("btn_again");
        Opened<HunXiaRewardView>();
    }

    public void Scripts_reach_into_the_result_window()
    {
        OpenDraw();
        Opens(Result);
        Expect(() => !Result.RewardIsTrump(0));
        Result.ShowRewardTips(Result.FindChild("once/item")!);
        Opened<GoodsTipsView>().CloseView();

        var (once, effect) = (Result.FindChild("once")!, Result.FindChild("box")!);
        var rest = once.Transform.LocalPosition;
        Result.TremblePet();
        Result.TremblePet();
        Expect(() => (once.Transform.LocalPosition - rest).Length() is > 0 and < 2);

        Result.TrumpEffectCreatedCallback(effect);
        Expect(() => effect.ActiveSelf && !Result.FindChild("backdrop")!.ActiveSelf);
        Result.HideTrumpEffect();
        Expect(() => !effect.ActiveSelf && Result.FindChild("backdrop")!.ActiveSelf);
        Result.HidePetAllEffect();
        Result.RemoveAllUIEffect();

        var isBack = false;
        Result.showCard(new() { trumpId = Kettleby }, () => isBack = true);
        Click("CommonGetTreasureView/btn");
        Expect(() => isBack);
        Click("btn_ok");
    }

    public void A_change_of_scene_ends_the_show()
    {
        OpenDraw();
        Mode.LuckDrawType = LuckDrawTypeEnum.EquipTen;
        Push(new ChoujiangDoMsg_33_2 { type = 2, drawType = 3, reward = [.. Enumerable.Repeat(Gift(RadiantRuby), 10)] });
        Until(IsOpen<CommonGetTreasureView>, 6);
        Hero.SendTo(Hero.World.Places[10001]);
        Arrive(10001);
        Wait(2);
        Expect(() => HunXiaRewardView.Existing is not { IsOpened: true } && LuckDrawView.Existing is not { IsOpened: true });
        Closed<CommonGetTreasureView>();
        Closed<MoneyView>();
        Click("btn_zhenbaoge");
    }

    private static PGift Gift(uint id) => new() { type = 1, id = id, num = 1 };

    private void OpenDraw(Action<Hero>? stage = null)
    {
        AsVeteran(stage: stage);
        Click("btn_zhenbaoge");
        Expect(() => Mode.CanDown);
    }
}

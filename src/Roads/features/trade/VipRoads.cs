namespace Lanternvale.Roads;

[Quiet("32_3")]
public sealed class VipRoads : PayingRoad
{
    public void The_levels_are_looked_through_and_a_gift_is_bought()
    {
        AsVeteran(stage: static hero => hero.Vip = 3);
        Open(static () => VIPView.Instance.updateVipInfo()); // a script may call it at any time
        Click("btn_vip");
        Reads("model/vip", "3");
        Reads("recharge_tips", "2000 more diamonds to reach VIP 4");
        See("lefthhhd");
        Gone("righthhhd");
        Drag("model/weapon", right: 60, up: 0);
        Station("gift");
        Falls(() => Me.diamond, () => Click("btn_get"));
        Receive();
        See("vip_mall/buy");
        Dead("btn_get");
        Station("bought");

        foreach (var level in (int[])[4, 5, 6, 7, 8, 9])
        {
            Click("btn_right_arrow");
            Dead("btn_get");
            Gone("vip_mall/buy");
            if (level <= 8) Station($"level {level}");
        }
        Gone("btn_right_arrow");
        Click("Vip.Privileges");
        See("A sixth gem socket");
        Station("privileges");

        Click("Vip.Gift");
        MallMode.Instance.RemoveLimitGoods(MallMode.VipPage, 322);
        Open(static () => VIPView.Instance.updateVipDescription(22));
        Gone("btn_get"); // or it would buy the gift shown before
        Click("btn_join");
        Opened<PayView>();
    }

    public void A_feature_that_takes_a_level_leads_to_the_window()
    {
        AsVeteran();
        Open(static () => VIPControl.Instance.OpenVipConfirm(6));
        Confirm("VIP 6 and above");
        Reads("recharge_tips", "VIPView_100");
        Gone("btn_right_arrow");
        Station("top");
    }

    public void Only_a_reward_that_was_given_counts_as_claimed()
    {
        AsVeteran(stage: static hero => hero.Vip = 2);
        Open(static () => VIPControl.Instance.getReward(3));
        Refused(No.Vip);
        Open(static () => VIPControl.Instance.getReward(2));
        Expect(() => (string.Join(' ', VIPModel.Instance.awardState), string.Join(' ', VIPModel.Instance.canGet)), ("2", "1"));
    }

    public void A_script_turns_the_gift_into_a_reward()
    {
        AsVeteran(stage: static hero => hero.Vip = 2);
        Click("btn_vip");
        ShowAsReward(3);
        Reads("btn_get/label", "Reach VIP 3");
        See("lefthhhd");
        ShowAsReward(2);
        Reads("btn_get/label", "FirstPayView_400");
        Open(static () => VIPView.Instance.onGetClicked(null));
        Sent("29_10");
        Expect(() => VIPModel.Instance.awardState.Contains(2));
        Admire();
        ShowAsReward(2);
        Dead("btn_get");
        ShowAsReward(3);
        Open(static () => VIPView.Instance.onGetClicked(null));
        Opened<PayView>();
        Closed<VIPView>();

        void ShowAsReward(byte level) => Open(() =>
        {
            var window = VIPView.Instance;
            window.updateVipDescription(level);
            window.initItems();
            window.SetButtonStatus();
            window.UpdateHHHD1();
        });
    }

    public void A_gift_whose_sale_was_lost_with_the_link_shows_as_bought()
    {
        AsVeteran(stage: static hero => hero.Vip = 3);
        Click("btn_vip");
        Reads("model/vip", "3");
        LoseAnswer<MallBuyGoodsMsg_15_1>(() => Click("btn_get"));
        See("vip_mall/buy");
    }

    public void The_trial_counts_down_after_a_new_sign_in_too()
    {
        AsBeginner(level: 12);
        Open(UIGuideConst.UI_VIPSUP);
        Click("VIPSupView/btn_go");
        Reads("remainTimeLabel", "09:");
        SignInAgain();
        Reads("remainTimeLabel", "09:");
    }

    public void The_trial_lends_a_level_once()
    {
        AsBeginner(level: 12, stage: static hero => TaskRules.StartAt(hero, 200005));
        Click($"panel/task/{(int)TaskType.ZhiXian}/btn_renwu");
        See("Nettie knows your order");
        Station("offer");
        Closed<VIPSupView>(seconds: 17);
        Expect(() => (Me.vip, Hero.Vip, VIPModel.Instance.vipLevel), ((byte)4, (byte)4, 0u));
        Reads("remainTimeLabel", "09:");
        Reads($"panel/task/{(int)TaskType.ZhiXian}/tips", "Nettie Crumb");

        Advance(TimeSpan.FromSeconds(VipRules.TrialSeconds));
        VIPModel.Instance.enjoyVipRemainTime = 2;
        Opened<VIPSupTipView>();
        Expect(() => (Me.vip, Hero.Vip), ((byte)0, (byte)0));
        Gone("gold boxes");
        Station("over");
        Click("AllBtn");
        See("gold boxes");
        Click("VIPSupTipView/btn_go");
        Opened<MallMainView>().CloseView();

        Open(UIGuideConst.UI_VIPSUP);
        Click("VIPSupView/btn_go");
        Wait(2);
        Expect(() => (Me.vip, VIPModel.Instance.enjoyVipRemainTime), ((byte)0, 0u));
    }
}

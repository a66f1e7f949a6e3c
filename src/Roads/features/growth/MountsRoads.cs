using static Lanternvale.PracticeServer.Rules.StableRules;

namespace Lanternvale.Roads;

public sealed class MountsRoads : LoveRoad
{
    private const uint Scale = 500002, Whisker = 500603, Bristle = 500604;

    private static MountMode Mode => MountMode.Instance;
    private static PMount Moss => Mode.Owned(Mossback)!;

    public void A_mount_is_made_and_ridden()
    {
        AsVeteran(stage: static hero => hero.Give(Item(Whisker, 10), Item(Bristle, 9)));
        ClickInMenu("btn_mount");
        See("menu_d/tips");
        Click("menu_d");
        Click("Parsnip");
        Reads("sli_suipian/txt", "9/15");
        Station("missing");
        Click("btn_get");
        Opened<GoodsGuideToGetView>();
        Click("GoodsGuideToGetView/btn_close");

        Click("Barge Rat");
        See($"{BargeRat}/hhhd");
        Rises(() => Me.FightPoint, () => Click("btn_get"));
        Expect(() => !Find<Sprite>($"{BargeRat}/icon").Grey);
        Expect(GoodsConst.GetMountFight, 156u + 171u); // the rat's talents, and the mossback's 130 with 32 percent
        Click("btn_get");
        Expect(() => Me.MountId, BargeRat);
        Reads("btn_get/label", "MountInfoView_100");
        Station("ridden");
        Click("btn_get");
        Reads("btn_get/label", "MountInfoView_200");

        Click("MountView/btn_close");
        Hold(Key.A, 1.2f);
        Expect(() => Me.MountId, 0u);
        Hold(Key.D, 2.6f);
        Expect(() => Me.MountId, BargeRat);
        Expect(() => AppMap.Instance.me!.GoMount is { ActiveInWorld: true });
        Expect(() => MathF.Abs(AppMap.Instance.me!.GoBase.Transform.Rotation.Length() - 1) < 0.001f); // steering has not blown the body up
        Station("remounted");
    }

    public void Nothing_carries_a_hero_in_another_shape()
    {
        AsVeteran();
        ClickInMenu("btn_mount");
        Click("menu_d");
        Me.ChangedBody = true;
        Me.ChangedTriggerType = GameConst.CHANGE_TRIGGER_CARD_BUFF;
        Click("btn_get");
        Toast("MountControl_200");
        NotSent("66_3");
    }

    public void Stars_bring_a_new_look()
    {
        AsVeteran();
        Open(UIGuideConst.UI_MOUNT_EVOLVE);
        See("item2/hhhd");
        Reads("lab_value", "70%");
        Station("evolve");
        Click("ckb_use_goods");
        Click("btn_evolve");
        Toast("MountEvolveView_800");
        NotSent("66_7");
        Hero.Give(Item(GoodsConst.MOUNT_REPLACE));
        Reads("item2/lab_num", "1/1");
        Rises(() => Me.FightPoint, () => Click("btn_evolve"));
        Reads("item1/lab_num", "55/6");
        Expect(() => Find<Sprite>("stars/4").SpriteName, "star07");

        Click("ckb_use_goods");
        Click("btn_auto");
        Until(IsOpen<GoodsGuideToGetView>, 20);
        Click("GoodsGuideToGetView/btn_close");
        Expect(() => Moss.star >= 6 && !MountEvolveView.Instance.isAutoClick);

        Click("btn_property");
        Dead("guard2/btn_on");
        Click("guard0/btn_on");
        Expect(() => Me.MountGrade, (byte)1);
        Click("guard1/btn_on");
        Expect(() => Me.MountGrade, (byte)2);
        Reads("guard1/btn_on/label", "MountPreviewView_100");
        Reads("guard0/btn_on/label", "MountPreviewView_200");
        Station("looks");
        Click("MountPreviewView/btn_close");
        Click("grid/item1");
        Expect(() => Find<ModelStage>("mountinfo/bg").Display?.Vo?.MountGrade == 2);
    }

    public void A_run_buys_what_is_missing_and_ends_at_the_last_star()
    {
        AsVeteran(stage: static hero =>
        {
            hero.Record<Stable>().Find(Mossback)!.star = 11;
            hero.Set(Carrot, 99);
        });
        Open(UIGuideConst.UI_MOUNT_EVOLVE);
        Click("ckb_auto_buy");
        Click("ckb_use_goods");
        foreach (var button in (string[])["btn_auto", "btn_evolve"]) // a run that does not begin is not there to be stopped
        {
            Click(button);
            Toast("MountEvolveView_800");
        }
        Hero.Give(Item(GoodsConst.MOUNT_REPLACE, 2));
        Hero.Set(Carrot, 0);
        Reads("info/item2/lab_num", "2/1");
        Click("btn_auto");
        Cancel();
        Expect(() => !MountEvolveView.Instance.isAutoClick);
        Click("btn_auto");
        Confirm("Golden Carrot");
        See("mountevolve/none");
        Expect(() => Moss.star == 12 && !MountEvolveView.Instance.isAutoClick);
        Station("all stars");
    }

    public void A_late_reply_goes_to_the_mount_that_was_asked_for()
    {
        AsVeteran();
        Open(UIGuideConst.UI_MOUNT_EVOLVE);
        See("btn_evolve");
        Click("Parsnip");
        Push(new MountEvolveMsg_66_7 { id = Mossback, star = 4, addRate = 250 });
        Push(new MountEvolveMsg_66_7 { id = Mossback, star = 5, addRate = 250 });
        Expect(() => Moss.star == 5 && Find<Sprite>("stars/0").Grey);
        Dead("btn_evolve");
        Station("not owned");
        Click($"{Mossback}");
        Reads("lab_value", "+2.5%");
    }

    public void Talents_are_trained_to_their_caps_and_reborn()
    {
        AsVeteran(stage: static hero => hero.Give(Item(Bristle, 3)));
        Open(UIGuideConst.UI_MOUNT_TRAIN);
        Click("btn_train");
        Reads("attr0/lab_addattr", Moss.talentTmp[0].val < 100 ? "-" : "+");
        Click("btn_train");
        Cancel();
        NotSent("66_5");
        while (!Moss.talentTmp.Exists(static change => change.val < 100) || !Moss.talentTmp.Exists(static change => change.val > 100))
        {
            Click("btn_train");
            Falls(() => Hero.Count(Scale), () => Confirm("MonutTrainView_300"));
            Wait(0.2f);
        }
        Reads($"attr{Moss.talentTmp.FindIndex(static change => change.val < 100)}/lab_addattr", "-");
        Station("rolled");
        var better = Moss.talentTmp.FindIndex(static change => change.val > 100);
        Rises(() => Find<ProgressBar>($"attr{better}/sli_attr").Value, () => Click("btn_save"));

        Click("btn_auto");
        Click("Parsnip");
        Expect(() => !MountTrainNewView.Instance.isAuto);
        Click($"{Mossback}");
        Click("btn_auto");
        Click("menu_h");
        Expect(() => !MountTrainNewView.Instance.isAuto); // nothing is spent unseen
        Click("menu_d");
        Hero.Set(Scale, 99);
        Click("btn_auto");
        Click("grid/item1");
        Click("Parsnip");
        Click("grid/item3");
        Expect(() => !MountTrainNewView.Instance.isAuto); // nor on another mount
        Click($"{Mossback}");
        Click("btn_auto");
        Click("grid/item1");
        Stays(() => Hero.Count(Scale), () => Wait(1));
        Click("grid/item3"); // and the run goes on
        Until(() => Mode.IsTalentFull(Mossback), 30);
        Toast("MonutTrainView_200");
        Hero.Set(Scale, 19);
        Click("btn_Rebirth");
        Station("rebirth");
        Click("btnReborn");
        Refused(Raising.TooFewSouls);
        Hero.Set(Carrot, 0);
        Hero.Set(Scale, 99);
        See("btnReborn/hhhd");
        Click("btnReborn");
        Closed<MountRebornView>();
        Reads("attr0/sli_attr/txt", "400/600");
        Gone("btn_Rebirth");

        Hero.Set(Scale, 49);
        Click("btn_auto");
        See("MountTrainNewView_100");
        Until(() => Mode.IsTalentFull(Mossback), 30);
        See("btn_Rebirth"); // although the caps of this life differ
        Expect(() => !Mode.m_MountTips);
    }

    public void A_mount_for_two_is_hired_in_the_mount_window()
    {
        AsLover(closeness: 100);
        ClickInMenu("btn_mount");
        Click("menu_s");
        Click("The Courting Mossback");
        Station("for two");
        Hero.Set(Currency.Diamonds, 10);
        Click("btn_buy");
        Confirm("520");
        Refused(No.Diamonds);
        Hero.Set(Currency.Diamonds, 520);
        Click("btn_buy");
        Rises(() => Me.Hp, () => Confirm("520"));
        Reads("double/end", "DoubleMountView_700");
        Click("btn_buy");
        Expect(() => Me.MountId, 20001u);
        Expect(RidesAlong);
        Click("btn_buy");
        Expect(() => !RidesAlong());
        Expect(() => AppMap.Instance.GetPlayer(Linnet.Id) != null); // on foot
        Click("btn_buy");
        Expect(RidesAlong);
        Click("btn_close");
        Wait(2);
        Station("the two of them");
        Hold(Key.D, 1);
        Station("on the way");

        bool RidesAlong() => AppMap.Instance.GetPlayer(Linnet.Id)?.playerVo is { IsFollowLove: true };
    }

    public void A_hired_mount_that_has_gone_home_is_not_called_at_every_step()
    {
        AsVeteran(stage: static hero => hero.Record<LoveHomeRules.Household>().Mounts[LoveHomeRules.CourtingMount] = hero.Clock.Now + 60);
        Open(static () => MountControl.Instance.MountRide(LoveHomeRules.CourtingMount, 1));
        Expect(() => Me.MountId, LoveHomeRules.CourtingMount);
        Advance(TimeSpan.FromSeconds(61));
        Expect(() => Me.MountId, 0u);
        Open(Mode.MountDown);
        Hold(Key.D, 2.6f);
        Refused(Track.TooEarly);
        Hold(Key.A, 2.6f);
        NotSent("66_3");
    }

    public void A_level_that_opens_training_lights_the_notice()
    {
        AsBeginner(level: 17, stage: static hero =>
        {
            hero.Record<Stable>().Add(Parsnip);
            hero.Give(Item(Row<SysMount>(Parsnip).soul_id));
        });
        Expect(() => Mode is { MountList: not null, m_MountTips: false });
        Open(() => Hero.SetLevel(18));
        Expect(() => Mode.m_MountTips);
    }

    public void The_notice_leads_to_a_mount_that_can_grow_and_a_locked_tab_springs_back()
    {
        AsBeginner(level: 16, stage: static hero =>
        {
            hero.Record<Stable>().Add(Parsnip, star: 6);
            hero.Record<Stable>().Add(BargeRat);
            hero.Give(Item(Carrot), Item(Row<SysMount>(Parsnip).soul_id, 40));
        });
        Expect(() => Mode.m_MountTips && !Mode.IsReborn(Parsnip));
        Open(() => MountView.Instance.OpenView(MountView.SingleTab, UIGuideConst.UI_MOUNT_EVOLVE, true));
        Reads("pet/lab_name", "Barge Rat");
        See("item3/dis");
        Click("grid/item3");
        Toast("18");
        See("btn_evolve");
    }

    private static void Opens(MountPreviewView view) => view.OpenView(Row<SysMount>(70005), 2, 0);

    private static void Opens(MountRebornView view) => view.OpenView(Mossback);
}

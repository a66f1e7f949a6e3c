using Lanternvale.ProtocolMirror;
using static Lanternvale.PracticeServer.Rules.OffHookRules;

namespace Lanternvale.Roads;

[Spared("SystemSettingNewView/BtnChangeAccount", Because = "it leads back to the sign-in")]
public sealed class SettingsRoads : Road
{
    private const uint Town = 10000, Meadow = 10001;

    private PlayerDisplay? Corin => AppMap.Instance.GetPlayer(Cast["Corin"].Id);
    private bool IsCorinSeen => Corin?.GoCloth is { ActiveInWorld: true };
    private int Floating => new[] { Corin?.Controller?.GoName, Corin?.Controller?.GoHealth, Corin?.GoTitle }.Count(static one => one is { ActiveInWorld: true });

    public void What_is_switched_off_is_gone_at_once_and_stays_away()
    {
        AsVeteran();
        See("ChatSmallView/background2");
        Until(() => IsCorinSeen, 10);
        Open(UIGuideConst.UI_GUIDE_SETTING);
        Click("ckbOpenChat");
        Click("chkPlayer");
        Station("the game");
        Click("SystemSettingNewView/btn_close");
        Gone("ChatSmallView/background2");
        Expect(() => !IsCorinSeen && Floating == 0);
        Speak();
        Wait(0.5f);
        Gone("headMsg");
        Station("a quiet town");
        Hero.SendTo(new PracticeServer.Map.Spot(Meadow));
        Arrive(Meadow);
        Hero.SendTo(new PracticeServer.Map.Spot(Town));
        Arrive(Town);
        Until(() => Corin?.Controller?.GoHealth != null, 10);
        Wait(1);
        Expect(() => Floating, 0);

        Open(UIGuideConst.UI_GUIDE_SETTING);
        Expect(() => !Find<Toggle>("ckbOpenChat").Value);
        Click("ckbOpenChat");
        Click("chkPlayer");
        Click("SystemSettingNewView/btn_close");
        See("ChatSmallView/background2");
        Expect(() => IsCorinSeen && Floating == 2);
        Advance(TimeSpan.FromMinutes(1));
        Speak();
        See("headMsg");

        Open(() => Corin!.playerVo!.StateFlag = 1u << GameConst.STATE_POS_HIDE); // whoever steals about stays unseen
        Open(static () => AppMap.Instance.ShowOtherPlayer(true));
        Expect(() => Floating, 0);

        void Speak() => Cast["Corin"].Ask(new Request_10_1 { chatType = ChatRules.ToWorld, content = "Is anybody there?", soundId = "" });
    }

    public void Who_wants_no_music_has_none_at_the_next_sign_in()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUIDE_SETTING);
        Click("chkMusic");
        Click("SystemSettingNewView/btn_close");
        Open(static () =>
        {
            SoundMgr.Instance.SceneVolumn = 0.5f; // as the program begins
            SystemSettingMode.GetSystemSettingFromLocal();
        });
        Expect(static () => SoundMgr.Instance.SceneVolumn, 0);
    }

    public void The_hero_alone_has_time_that_can_be_added_to()
    {
        AsVeteran(stage: static hero =>
        {
            hero.Record<Idling>().Stored = 2 * 3600;
            hero.Give(Item(Hammock));
        });
        Open(UIGuideConst.UI_GUIDE_SETTING);
        Click("tog_onhook");
        Reads("lab_time", "2h");
        Station("the hero alone");
        Click("onhooktime/btn_add");
        Opened<GoodsDetailView>();
    }
}

using Lanternvale.ProtocolMirror;
using static Lanternvale.PracticeServer.Rules.ChatRules;

namespace Lanternvale.Roads;

// The store of clips and the logs of private talks, also when they fail.
public sealed partial class ChatRoads
{
    private const int BytesASecond = 2 * SoundMgr.SOUND_SAMPLE;

    public void Clips_play_by_themselves_in_turn_and_a_lost_one_holds_up_no_other()
    {
        AsVeteran();
        SystemSettingMode.Instance.WorldVoice = false;
        Push(Spoken(Clip(2)));
        Expect(() => !SoundMgr.Instance.Mute);

        SystemSettingMode.Instance.WorldVoice = true;
        Open(() => Array.ForEach(["lost", Clip(3), Clip(3)], key => Hero.Send(Spoken(key))));
        Toast("ChatMode_300");
        Expect(() => SoundMgr.Instance.Mute);
        Wait(4);
        Expect(() => SoundMgr.Instance.Mute);
        Expect(() => !SoundMgr.Instance.Mute);

        SystemSettingMode.Instance.PrivateVoice = true;
        Push(Cast["Nan"].Line((byte)ChatType.SiLiao, "......", Clip(2), 2));
        Expect(() => SoundMgr.Instance.Mute);

        string Clip(int seconds) => Hero.World.Voices!.Keep(new byte[seconds * BytesASecond]);
        object Spoken(string key) => Cast["Nan"].Line(ToWorld, "......", key, 3);
    }

    public void A_clip_that_the_store_refuses_is_not_sent_and_costs_no_wait()
    {
        OpenChat();
        Device.Voice = new byte[BytesASecond];
        Chat.Token = "stale";
        Click("bottom/btn_sound");
        Hold("btn_sound_press", 1.5f);
        Toast("ChatView_300");
        NotSent("10_1");
        Closed<SoundUploadProgressView>();

        Chat.Token = Hero.World.Voices!.Token;
        Hold("btn_sound_press", 16);
        Expect(() => Chat.recMsgList.Select(static line => (int)line.soundLen).SequenceEqual([16]));
    }

    public void A_full_log_keeps_its_newest_lines_also_over_a_second_entry()
    {
        var path = BeginWithLog(lines: 30);
        Whisper("New 1");
        Talk();
        Expect(() => WordsIn(path).SequenceEqual([.. Enumerable.Range(2, 29).Select(static number => $"Old {number}"), "New 1"]));

        PrivateChatMode.Instance.clearList();
        Whisper("New 2");
        Talk();
        Expect(() => WordsIn(path) is ["Old 3", .., "New 1", "New 2"]);
    }

    public void A_whisper_that_nobody_has_read_is_kept()
    {
        var path = BeginWithLog(lines: 2);
        Whisper("New");
        Expect(() => WordsIn(path) is ["Old 1", "Old 2", "New"]);

        var hero = Hero;
        Open(() =>
        {
            hero.Session!.Drop();
            Cast["Corin"].Ask(new Request_10_2 { roleId = hero.Id, content = "Lost?" });
        });
        Until(static () => !AppNet.main.connected, Soon);
        Until(static () => AppNet.main.connected, 20);
        Expect(() => WordsIn(path) is [.., "New", "Lost?"]);
        Expect(() => PrivateChatMode.Instance.checkMsgUnRead(Cast["Corin"].Id));
    }

    public void Words_that_go_with_flowers_are_kept_and_hide_none_that_nobody_has_read()
    {
        AsVeteran(stage: static hero => hero.World.Create("other", "Wren", job: 1, sex: 1, server: 1));
        var wren = Hero.World.Find("Wren")!;
        wren.Ask(new Request_10_2 { roleId = Hero.Id, content = "Are you there?" });
        Expect(() => PrivateChatMode.Instance.haveUnReadMsg);
        Open(() => FlowerControl.Instance.request3(wren.Id, true, FlowerRules.Daisy, 1, "For you"));
        Expect(() => WordsIn(PrivateChatMode.chatLogURL(wren.Id)) is ["Are you there?", "For you"]);
        Expect(() => PrivateChatMode.Instance.checkMsgUnRead(wren.Id));
    }

    public void Bought_words_dress_whatever_is_said()
    {
        const uint motley = 100262;
        AsBeginner(stage: static hero =>
        {
            hero.Record<ChatRules.Voice>().Decoration = 1;
            hero.Give(Item(motley));
        });
        Expect(() => Me.chatBeautify == 1); // the bag asks before it is replaced
        Open(static () => GoodsControl.Instance.UseGoods(GoodsMode.Instance.GetPGoodsByGoodsId(motley)!.id));
        Expect(() => Hero.Count(motley), 0);
        Open(() => ChatView.Instance.SendOn(ChatType.World, "Good evening"));
        Expect(() => Chat.recMsgList is [{ chatBeautifyTime: 2 }]);
    }

    public void A_log_that_cannot_be_read_is_not_overwritten()
    {
        var path = BeginWithLog(lines: 2);
        using (File.Open(path, FileMode.Open, FileAccess.ReadWrite, FileShare.None)) Talk();
        Whisper("New");
        Talk();
        Expect(() => WordsIn(path) is ["Old 1", "Old 2"]);
    }

    private static string[] WordsIn(string log) => [.. File.ReadAllLines(log).Select(static line => line.Split('\b')[1])];

    private string BeginWithLog(int lines)
    {
        AsVeteran();
        var path = PrivateChatMode.chatLogURL(Cast["Corin"].Id);
        Files.Write(path, string.Concat(Enumerable.Range(1, lines).Select(static number => $"0{number}\bOld {number}\b0\n")));
        return path;
    }

    private void Whisper(string words) => Push(Cast["Corin"].Line((byte)ChatType.SiLiao, words));

    private void Talk()
    {
        Open(() => Chat.requestChatRoleInfo(Cast["Corin"].Id));
        Opened<FriendView>();
        Wait(1);
        Click("FriendView/btn_close");
    }
}

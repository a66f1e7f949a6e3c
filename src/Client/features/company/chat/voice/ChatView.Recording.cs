using System.Numerics;

namespace com.game.module.Chat;

// Speaking while a button is held. Every such button of the game calls this, with its own sign that the microphone is on.
public sealed partial class ChatView
{
    private const int SOUND_LEVEL = 15, SoundTotalTime = 15, CancelDistance = 50;

    /// <summary>How long the host may take to hand over the clip. Without a program that records, it never does.</summary>
    private const float HandOverSeconds = 1;

    /// <summary>The least seconds between two spoken lines, and the three texts round them and the seconds left.</summary>
    private static readonly Dictionary<ChatType, (int Seconds, string Before, string Between, string After)> Intervals = new()
    {
        [ChatType.World] = (60, "ChatView_3300", "ChatView_3400", "ChatView_3500"),
        [ChatType.Guild] = (30, "ChatView_3600", "ChatView_3700", "ChatView_3800"),
        [ChatType.Team] = (5, "ChatView_4000", "ChatView_4100", "ChatView_4200"),
        [ChatType.SiLiao] = (5, "ChatView_4400", "ChatView_4500", "ChatView_4600"),
    };

    private readonly Dictionary<ChatType, double> lastSpoken = [];
    private double _soundBeginTime;
    private Vector2 _lastPressPosition;

    /// <summary>The line that is being spoken; and, after the release, the one for which the host has not handed over a clip yet.</summary>
    private SendMesVo? recording, spoken;

    public void RecordOnPress(SceneObject? go, bool state, SceneObject beginView, Label beginLabel, ChatType sendChatType)
    {
        if (state && !CheckCanRecord(sendChatType)) return;
        beginView.SetActive(state);
        if (state)
        {
            _soundBeginTime = Clock.Time;
            _lastPressPosition = Input.Pointer;
            setSoundTip(true, beginLabel);
        }
        else if (recording != null) AwaitClip(recording, Clock.Time - _soundBeginTime);
        recording = state ? LineFor(sendChatType) : null;
        ChatSpeakSender.Instance.DoRecording(state);
    }

    /// <summary>Coming back does not take the cancelling back.</summary>
    public void RecordOnDrag(SceneObject go, float dx, float dy, Label beginLabel)
    {
        if (Vector2.Distance(Input.Pointer, _lastPressPosition) < CancelDistance) return;
        recording = null;
        setSoundTip(false, beginLabel);
    }

    public void SoundUpdate(SceneObject beginView, Label beginLabel)
    {
        if (recording != null && beginView is { ActiveSelf: true } && Clock.Time - _soundBeginTime >= SoundTotalTime)
            RecordOnPress(null, false, beginView, beginLabel, recording.Channel);
    }

    /// <summary>The clip of a cancelled recording finds no line waiting.</summary>
    public void SetSoundData(byte[] sound, string word)
    {
        if (spoken is not { } line) return;
        spoken = null;
        Send(line with { content = word, sound = sound });
    }

    public void SoundBack(byte[] sound)
    {
        if (sound.Length > 0) ChatSpeakSender.Instance.OnSerializeAudio(sound, "");
    }

    private static void setSoundTip(bool value, Label beginLabel) =>
        (beginLabel.Color, beginLabel.Text) = value ? (Color.White, Word("ChatView_3100")) : (new Color(1, 0, 0), Word("ChatView_3200"));

    private void AwaitClip(SendMesVo said, double held)
    {
        if (held < 1)
        {
            MessageManager.ShowError(Word("ChatView_5500"));
            return;
        }
        var line = spoken = said with { soundLen = (byte)(held + 1) };
        Timers.After(HandOverSeconds, () =>
        {
            if (!ReferenceEquals(spoken, line)) return;
            spoken = null;
            MessageManager.ShowError(Word("Chat.NoMicrophone"));
        });
    }

    /// <summary>If not, the player is told why.</summary>
    private bool CheckCanRecord(ChatType channel)
    {
        if (MeVo.instance.Level < SOUND_LEVEL) MessageManager.ShowError(Word("ChatView_5400"));
        else if (channel == ChatType.Team && TeamCopyMode.Instance.TeamInfo.teamId == 0 && TeamMode.Instance.MyTeamInfo == null)
            MessageManager.ShowError(Word("ChatView_3900"));
        else if (channel == ChatType.SiLiao && sendMessage.privateChatName == null) MessageManager.Show(Word("ChatMode_400"));
        else if (TooSoon(channel) is { } wait) MessageManager.ShowError(wait);
        else return true;
        return false;
    }

    private string? TooSoon(ChatType channel)
    {
        if (channel == ChatType.RedPacketReplay) channel = ChatType.Team; // a relay room waits as a team does
        if (!Intervals.TryGetValue(channel, out var wait) || !lastSpoken.TryGetValue(channel, out var last)) return null;
        var left = (int)(wait.Seconds - Clock.Time + last);
        return left < 1 ? null : $"{Word(wait.Before)}{wait.Seconds}{Word(wait.Between)}{left}{Word(wait.After)}";
    }

    private void NoteSpoken(ChatType channel) =>
        lastSpoken[channel switch { ChatType.TeamSiLiao => ChatType.World, ChatType.RedPacketReplay => ChatType.Team, _ => channel }] = Clock.Time;
}

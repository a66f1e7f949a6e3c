namespace com.game.module.main;

// Speaking to the world, the team or the guild while a button is held.
public sealed partial class MainBottomView
{
    [Child("container/grid")] private Grid soundGrid;
    [Child("container/grid/btn_sound1")] private Button btn_sound1;
    [Child("container/grid/btn_sound2")] private Button btn_sound2;
    [Child("container/grid/btn_sound3")] private Button btn_sound3;

    private SceneObject _soundBeginView = null!;
    private Label _soundBeginLabel = null!;

    private static bool HasTeam => TeamCopyMode.Instance.TeamInfo.teamId != 0 || RedPacketReplayMode.Instance.IsInRoom() || TeamMode.Instance.MyTeamInfo != null;

    /// <param name="beginView">Shows that the microphone is on.</param>
    public void Begin(SceneObject beginView)
    {
        _soundBeginView = beginView;
        _soundBeginLabel = beginView.Get<Label>("label")!;
        beginView.SetActive(false);
    }

    public void resetBtnSound()
    {
        if (MapMode.IsChangingScene) return;
        var wanted = (Team: HasTeam, Guild: MeVo.instance.guildId != 0);
        if (wanted == (btn_sound2.Object.ActiveSelf, btn_sound3.Object.ActiveSelf)) return;
        btn_sound2.SetActive(wanted.Team);
        btn_sound3.SetActive(wanted.Guild);
        soundGrid.Reposition();
    }

    [At(MainPart.Recording)]
    private void TakeRecording() => Begin(MainParts.NodeOf(MainPart.Recording));

    private void InitVoice()
    {
        foreach (var (button, channel) in new[] { (btn_sound1, ChatType.World), (btn_sound2, ChatType.Team), (btn_sound3, ChatType.Guild) })
            button.onPress = (pressed, isDown) => ChatView.Instance.RecordOnPress(pressed, isDown, _soundBeginView, _soundBeginLabel, channel);
        soundGrid.Reposition();
        resetBtnSound();
    }
}

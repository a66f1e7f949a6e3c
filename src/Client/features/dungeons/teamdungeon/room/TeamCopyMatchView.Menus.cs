namespace com.game.module.TeamDungeon;

// What drops open in the room: a member's menu, and the leader's list of other dungeons.
public sealed partial class TeamCopyMatchView
{
    private const int RowHeight = 49, ListMargin = 28;

    [Child("main/tanchuang")] private SceneObject menu;
    [Child("main/tanchuang/temp/btn_kickout")] private Button btnAddFriend;
    [Child("btn_change_copy")] private Button btnChangeCopy;
    [Child("changecopy")] private SceneObject changeCopy;
    [Child("changecopy/diban")] private Sprite changeGround;
    [Child("changecopy/ScrollView/Table")] private RowList changeRows;

    private ulong selectRole;

    private static List<PTeamDungeon> Group => Mode.IsLeader ? Mode.dungeonDic.GetValueOrDefault(Mode.group) ?? [] : [];

    /// <summary>Those that the leader may change to.</summary>
    private static List<PTeamDungeon> dungeonList => Group.FindAll(static dungeon => Mode.IsOpen(dungeon.id, out _) && dungeon.useTimes < dungeon.totalTimes);

    private void InitMenus()
    {
        foreach (var place in teams)
            place.Object.Get<Button>("btn_invite")!.onClick = static _ => TeamCopySelectView.Instance.OpenView(Word("TeamCopyMatchView_900"));
        btnChangeCopy.onClick = ChangeCopyClick;
        btnAddFriend.onClick = _ => AddFriend();
        Entry("btn_close", null);
        Entry("btn_xiangxi", static role => OtherInfoView.Instance.OpenView(role));
        Entry("btn_flower", static role => FlowerView.Instance.OpenView(role));
        Entry("btn_siliao", static role =>
        {
            if (Mode.TeamInfo.list.Exists(member => member.id == role)) ChatMode.Instance.TalkTo(role);
        });

        void Entry(string name, Action<ulong>? choose) => menu.Get<Button>($"temp/{name}")!.onClick = _ =>
        {
            menu.SetActive(false);
            if (selectRole != 0) choose?.Invoke(selectRole);
        };
    }

    private void OpenMenu(ulong roleId, SceneObject place)
    {
        if (roleId == MeVo.instance.Id) return;
        selectRole = roleId;
        menu.Transform.LocalPosition = menu.Transform.LocalPosition with { X = place.Transform.LocalPosition.X };
        menu.SetActive(true);
        btnAddFriend.SetActive(Mode.IsLeader);
    }

    private void AddFriend()
    {
        if (FriendMode.Instance.findFriend(selectRole) != null)
        {
            MessageManager.Show(Word("TeamCopyMatchView_700"));
            return;
        }
        if (selectRole != 0) FriendControl.Instance.SendFriendAskInfo(selectRole);
        menu.SetActive(false);
    }

    /// <summary>A leader whose dungeon is used up for today goes on to the next.</summary>
    private void LeaveUsedUpDungeon()
    {
        var isUsedUp = Group.Exists(static dungeon => dungeon.id == Mode.TeamInfo.mapId && dungeon.useTimes >= dungeon.totalTimes);
        if (isUsedUp && dungeonList is [{ id: not 0 } next, ..]) Mode.Request49_18(next.id);
    }

    private void ChangeCopyClick(SceneObject go)
    {
        changeCopy.SetActive(!changeCopy.ActiveSelf);
        if (changeCopy.ActiveSelf) initChangeCopyView();
    }

    private void initChangeCopyView()
    {
        var choice = dungeonList;
        changeRows.Show(choice, (row, dungeon) =>
        {
            row.Text("label", TeamMode.MapOf(dungeon.id)?.name);
            row.OnClick(() => ChangeTo(dungeon.id));
        });
        changeRows.ScrollToStartIfNew();
        var columns = changeRows.Get<Grid>()!.MaxPerLine;
        changeGround.Height = (choice.Count + columns - 1) / columns * RowHeight + ListMargin;
    }

    private void ChangeTo(uint mapId)
    {
        if (mapId == Mode.TeamInfo.mapId)
        {
            MessageManager.Show(Word("TeamCopyMatchView_800"));
            return;
        }
        Mode.Request49_18(mapId);
        changeCopy.SetActive(false);
    }
}

namespace com.game.module.Trump;

// One of the player's two formations. The server stores none: a leader that was dragged to its place leads until the player signs out.
public sealed partial class TrumpListView
{
    private const uint LeaderPlace = 0;

    [Child("panel/left_2/tab/1")] private Toggle firstGroup;
    [Child("panel/left_2/tab/2")] private Toggle secondGroup;
    [Child("panel/left_2/leader/pet")] private SceneObject leader;
    [Child("panel/left_2/leader/hint")] private SceneObject hint;
    [Child("panel/left_2/leader/skills")] private SceneObject leaderSkills;
    [Child("panel/left_2/assist/items")] private SceneObject assists;
    [Child("panel/left_2/assist/fightPoint")] private SceneObject fightPoint;
    [Child("panel/left_2/assist/assistLevel")] private Label assistLevel;
    [Child("panel/left_2/assist/assistLevel/btnAssist")] private Button btnAssistPorp;
    [Child("panel/left_2/btn_property")] private Button btnTrumpSetProp;
    [Child("panel/left_2/btnFight")] private Button btnFight;

    /// <summary>The leader's, then the six of the assists.</summary>
    private TeamItem[] places = [];

    private TRUMP_GROUP_TYPE curOperateGroup = TRUMP_GROUP_TYPE.First;

    private PTrumpSet? Set => LingBaoGroupMode.Instance.GetGroupData(curOperateGroup);

    /// <summary>Shows the formation whose tab is on.</summary>
    public void showPetGroupInfo()
    {
        ShowOutGroup((secondGroup.Value ? secondGroup : firstGroup).Object.Name);
        ChangeBtnFight();
        assistLevel.Object.SetActive(Set is { mainId: not 0, assistList: not [] });
        assistLevel.Text = Word("TrumpListView_3000", 0);
    }

    /// <param name="num">"1" or "2", whatever the tabs say.</param>
    public void ShowOutGroup(string num)
    {
        curOperateGroup = Enum.Parse<TRUMP_GROUP_TYPE>(num);
        var set = Set;
        var main = Mode.GetTrumpById(set?.mainId ?? 0);
        SetTrumpsInfo(TrumpListViewNav.group);
        UpdateChuZhanTag();
        grid.Selected = -1;
        foreach (var place in places)
            SetTrumpInfo(place, place.pos == LeaderPlace ? main : Mode.GetTrumpById(Mode.FindFromListByPos(set?.assistList, place.pos)?.val ?? 0));
        UpdateTrumpGridLock(set?.mainId ?? 0);
        fightPoint.SetActive(main != null);
        hint.SetActive(main == null);
        leaderSkills.SetActive(main != null);
        assistLevel.Object.SetActive(false);
        if (main != null) leaderSkills.ShowSkills(main, greysClosed: true, TellOfSkill);
    }

    public void registerDouZhanFaChang() => WhileOpen.Listen(LingBaoGroupMode.Instance, ShowFormationAgain, LingBaoGroupMode.UPDATE_PET_GROUP);

    /// <summary>The leader, the assists by their places, and the others as they are in <paramref name="src"/>.</summary>
    public void SortGroupTrump(List<TrumpVo> src, List<TrumpVo> clone)
    {
        if (Set is not { } set) return;
        clone.Sort((a, b) => Rank(a).CompareTo(Rank(b)));

        (uint, int) Rank(TrumpVo trump) =>
            (trump.Id == set.mainId ? LeaderPlace : Mode.FindFromList(set.assistList, trump.trumpId)?.key ?? uint.MaxValue, src.IndexOf(trump));
    }

    /// <summary>Whoever stands in the formation is marked, and cannot be dragged from the cards.</summary>
    public void UpdateChuZhanTag()
    {
        foreach (var (i, id) in ShowTrumpIdList.Index())
        {
            var stands = LingBaoGroupMode.Instance.CheckIsInBattle(id, curOperateGroup);
            setGridItemChuZhan(grid[i].Object, stands);
            MakeDraggable(grid[i].FindChild("head/icon")!, !stands);
        }
    }

    public void setGridItemChuZhan(SceneObject card, bool on) => card.Find("head/tag")!.SetActive(on);

    public void setPetItemChuZhanUI(uint id, bool on)
    {
        if (ShowTrumpIdList.IndexOf(id) is >= 0 and var i) setGridItemChuZhan(grid[i].Object, on);
    }

    /// <summary>Where the next treasure would go; none when the formation is full.</summary>
    public TeamItem? FindNullGrid() => Set is not { mainId: not 0 } set ? places[LeaderPlace]
        : set.assistList.Count >= Mode.GetMaxAssistCount(set.mainId) ? null
        : places.Skip(1).FirstOrDefault(static place => place.id == 0);

    private static bool Fights(Toggle group) => group.FindChild("tag")!.ActiveSelf;

    private void WireFormation()
    {
        places = [.. assists.Children.Prepend(leader).Select(static place => place.GetOrAdd<TeamItem>())];
        foreach (var (pos, place) in places.Index()) place.pos = (uint)pos;
        foreach (var group in (Toggle[])[firstGroup, secondGroup])
            group.OnChange.Add(() =>
            {
                if (group.Value) ShowFormationAgain();
            });
        btnFight.onClick = _ => WithSet(static set => set.mainId != 0, "TrumpListView_1600", static set => LingBaoGroupControl.Instance.RequestActive(set.mainId, 0));
        btnTrumpSetProp.onClick = _ => WithSet(static set => set.mainId != 0, "TrumpListView_1500", static set => TrumpSetProperty.Instance.OpenView(set));
        btnAssistPorp.onClick = _ => WithSet(static set => set.assistList is not [], "TrumpListView_1400", static set => TrumpSetPrivity.Instance.OpenView(set));
    }

    private void WithSet(Func<PTrumpSet, bool> fits, string otherwise, Action<PTrumpSet> use)
    {
        if (Set is { } set && fits(set)) use(set);
        else MessageManager.Show(Word(otherwise));
    }

    private void ShowFormationAgain()
    {
        if (current == btnPetGroup) showPetGroupInfo();
    }

    private void ShowFightingGroup()
    {
        Array.Find([firstGroup, secondGroup], Fights)?.Value = true;
        showPetGroupInfo();
    }

    private void ChangeBtnFight()
    {
        var fights = Fights(secondGroup.Value ? secondGroup : firstGroup);
        btnFight.isEnabled = !fights;
        btnFight.label!.Text = Word(secondGroup.Value ? fights ? "TrumpListView_2800" : "TrumpListView_2700" : fights ? "TrumpListView_2600" : "TrumpListView_2500");
    }

    private void SetTrumpInfo(TeamItem place, TrumpVo? trump)
    {
        var head = place.Object.Find("head")!;
        place.id = trump?.trumpId ?? 0;
        head.Find("pzk")!.SetActive(trump != null);
        if (trump != null) ItemManager.Instance.InitItemByUId(head, trump.trumpId, TrumpWords.AsTreasure);
        else head.Get<Sprite>("icon")!.SpriteName = "";
        MakeDraggable(head.Find("icon")!, trump != null);
    }

    private void UpdateTrumpGridLock(uint id)
    {
        foreach (var place in places.Skip(1))
        {
            var isOpen = place.pos <= Mode.GetMaxAssistCount(id);
            place.Get<BoxCollider>()!.Enabled = place.Object.Get<BoxCollider>("head/icon")!.Enabled = isOpen;
            place.Object.Find("head/suo")!.SetActive(!isOpen);
        }
    }

    private void TellOfSkill(TrumpNormalSkillVo skill, int place)
    {
        TrumpSkillTips.Instance.init(tipGo);
        TrumpSkillTips.Instance.ShowNormalSkillTips(skill, place, 0, 0);
    }

    private void MakeDraggable(SceneObject icon, bool isDraggable)
    {
        var item = icon.GetOrAdd<MyUIDragDropItem>();
        item.Enabled = isDraggable;
        item.cloneOnDrag = true;
        item.onDragCloneEnd = (_, drop) => OnDragTrumpEnd(icon, drop.Get<TeamItem>()!);
    }

    private void OnDragTrumpEnd(SceneObject icon, TeamItem target)
    {
        var source = icon.GetAbove<TeamItem>();
        var (id, set) = (source?.id ?? icon.Get<TrumpItem>()!.id, Set);
        var (toLeader, most) = (target.pos == LeaderPlace, Mode.GetMaxAssistCount(id));
        if (id == target.id) return;
        if (set == null && !toLeader) MessageManager.Show(Word("TrumpListView_2200"));
        else if (toLeader && most < set?.assistList.Count) WhileOpen.Ask(Word("TrumpListView_2300", most), RequestChangeTeam);
        else if (id == set?.mainId && !toLeader && target.id == 0) MessageManager.Show(Word("TrumpListView_2400"));
        else RequestChangeTeam();

        void RequestChangeTeam()
        {
            if (source != null) SetTrumpInfo(source, Mode.GetTrumpById(target.id));
            SetTrumpInfo(target, Mode.GetTrumpById(id));
            if (toLeader) Lead(id, most);
        }
    }

    private void Lead(uint id, uint mostAssists)
    {
        var set = Set == null ? LingBaoGroupMode.Instance.CreateGorup(curOperateGroup) : Mode.ClonePTrumpSet(Set);
        set.mainId = id;
        set.assistList = [.. set.assistList.Where(assist => assist.val != id && assist.key <= mostAssists)];
        LingBaoGroupMode.Instance.groupDic[curOperateGroup] = set;
        ShowFormationAgain();
    }
}

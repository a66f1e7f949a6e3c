namespace com.game.module.RefinePlace;

public enum ZifuRoleItemType { none, attack, defenseLog, attackLog }

/// <summary>The card of another player: the treasures that guard its manor, what a raid would bring, and the button that begins one.</summary>
public sealed class ZiFuRoleItemView
{
    private const int MostRewards = 3;

    private readonly Button btnFight;
    private readonly TrumpContainer[] pets;
    private ZifuRoleItemType viewType;
    private PZifuAttack? data;

    public ZiFuRoleItemView(SceneObject go, ZifuRoleItemType type)
    {
        gameObject = go;
        viewType = type;
        btnFight = go.Get<Button>("bottom/btn_fight")!;
        pets = [.. Enumerable.Range(1, ZiFuMode.MostPets).Select(place => go.Get<TrumpContainer>($"pets/{place}")!.initContainer(TrumpContainer.UsualHold))];
        btnFight.onClick = onFightClick;
    }

    public SceneObject gameObject { get; }

    /// <param name="type">None leaves the card what it is.</param>
    public void updateView(PZifuAttack data, ZifuRoleItemType type)
    {
        gameObject.SetActive(true);
        this.data = data;
        if (type != ZifuRoleItemType.none) viewType = type;
        changeViewByType();
        Write("name", Verbatim(data.name));
        Write("guild", data.guildName == "" ? "" : $"[FED600]{Word("ZiFuRoleItemView_100", Verbatim(data.guildName))}[-]");
        RoleRebornControl.setLvView(data.lvl, gameObject, "[5b3818]");
        gameObject.Get<Sprite>("head")!.SpriteName = RoleMode.Instance.GetPlayerHeadSpriteName(data.job);
        gameObject.Find("bottom")!.SetActive(data.reward is not []);
        gameObject.Find("canotAttack")!.SetActive(data.reward is []);
        ShowRewards(gameObject.Get<RewardStrip>("bottom/items")!, data.reward);
        ShowPets(data.trumpList);
    }

    public void changeViewByType()
    {
        var (button, excuse) = viewType switch
        {
            ZifuRoleItemType.defenseLog => ("ZiFuRoleItemView_800", "ZiFuRoleItemView_700"),
            ZifuRoleItemType.attackLog => ("ZiFuRoleItemView_600", "ZiFuRoleItemView_500"),
            _ => ("ZiFuRoleItemView_400", null),
        };
        Write("bottom/btn_fight/label", Word(button));
        if (excuse != null) Write("canotAttack/txt1", Word(excuse));
    }

    public void onFightClick(SceneObject go)
    {
        var attacks = ZiFuMode.Instance.zifuAttackInfo;
        if (attacks.attackMax != 0 && attacks.attackNum >= attacks.attackMax) MessageManager.Show(Word("ZiFuRoleItemView_300"));
        else TrumpListView.Instance.OpenToSelectPet(TRUMP_GROUP_TYPE.ZiFuAttack, choiceTrumpBack);
    }

    public void choiceTrumpBack()
    {
        if (data == null) return;
        var (host, pets) = (data.roleId, LingBaoGroupMode.Instance.GetGroupPTrumpSetList(TRUMP_GROUP_TYPE.ZiFuAttack));
        MapMode.LeaveFor(() => ZiFuControl.Instance.RequestAttack(host, pets));
    }

    public void destroy() => data = null;

    private static void ShowRewards(RewardStrip strip, List<PGoodsSimple> rewards)
    {
        strip.Show(rewards.Take(MostRewards));
        foreach (var (slot, reward) in strip.Slots.Zip(rewards)) slot.setItemCount(reward.count, checkEmpty: false, forceShow: true);
    }

    private void ShowPets(List<PTrumpSnapshot> guards)
    {
        foreach (var (i, slot) in pets.Index())
        {
            var guard = guards.ElementAtOrDefault(i);
            slot.setTrumpVO(guard == null ? null : TrumpLogic.LikenessOf(guard), showOther: true);
        }
        Write("petFightValue/txt", Word("ZiFuRoleItemView_200", guards.Take(ZiFuMode.MostPets).Sum(static guard => (long)guard.fightPoint)));
    }

    private void Write(string label, string text) => gameObject.Get<Label>(label)!.Text = text;
}

namespace com.game.module.Exploration;

/// <summary>One journey. Its stars tell how hard it is.</summary>
public sealed class ExplorationItemView
{
    private const int Slots = 3;

    private readonly SceneObject gameObject;
    private readonly Button btnSweep;
    private uint mapId;

    public ExplorationItemView(SceneObject root)
    {
        gameObject = root;
        btnSweep = root.Get<Button>("btn_sd")!;
        var btnFight = root.Get<Button>("btn_fight")!;
        btnSweep.SetActive(MeVo.instance.Level >= ExplorationMode.SweepsFrom);
        if (MeVo.instance.Level < ExplorationMode.SweepsFrom) btnFight.Transform.LocalPosition = btnFight.Transform.LocalPosition with { X = 0, Z = 0 };
        root.Get<Button>("question")!.onPress = onBtnQuestinPress;
        btnFight.onClick = _ => onFightClick();
        btnSweep.onClick = _ => SweepOnClick();
    }

    private static ExplorationMode Mode => ExplorationMode.Instance;

    public void updateView(uint id)
    {
        mapId = ExplorationMode.Maps + id;
        var map = BaseDataMgr.instance.Find<SysMapVo>(mapId);
        gameObject.SetActive(map != null);
        if (map == null) return;
        gameObject.Get<Label>("title")!.Text = map.name;
        gameObject.Get<Label>("desc")!.Text = map.desc;
        gameObject.Get<Sprite>("pic")!.SpriteName = map.memo;
        gameObject.Get<Label>("tips/label")!.Text = $"{map.through_desc}\n{Word("ClimbTowerBattleView_100", map.fight_capacity)}";
        var goods = BaseDataMgr.instance.Find<SysDungeonRewardVo>(mapId)?.reward_show is [_, ..] byJob ? Rewards.Of(Rewards.ForJob(byJob)) : [];
        for (var i = 0; i < Slots; i++)
        {
            gameObject.Get<Sprite>($"stars/{i + 1}")!.SpriteName = i <= map.subtype - MapTypeConst.EXPLORATION_COPY_MIN ? "star02" : "star01";
            var slot = gameObject.Get<ItemContainer>($"items/{i + 1}")!;
            slot.SetActive(i < goods.Count);
            if (i < goods.Count) slot.Show(goods[i]);
        }
    }

    public void onBtnQuestinPress(SceneObject go, bool state) => gameObject.Find("tips")!.SetActive(state);

    public void onFightClick()
    {
        if (Mode.data?.enterCounter >= ExplorationMode.enterCountMax) MessageManager.ShowError(Word("ExplorationItemView_100"));
        else if (Mode.IsRested) choiceTrumpBack();
        else MessageManager.ShowError(Word("ExplorationItemView_200"));
    }

    public void choiceTrumpBack() => MapMode.LeaveFor(() => MapMode.Instance.changeScene(mapId));

    public void SweepOnClick() => Lifetime.Around(gameObject)!.Choose(Word("ExplorationItemView_300"), sweepBefor, tick: "ExplorationSweep");

    public void sweepBefor() => Brooms.Spend(ExplorationMode.BroomsASweep, sweepFB);

    public void sweepFB() => Brooms.Sweep(mapId);
}

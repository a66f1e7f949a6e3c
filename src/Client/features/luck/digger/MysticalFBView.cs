/*
 * Offers the way into the dungeon behind an NPC and shows how many have gone in and what its boss
 * may drop. OpenView(display) copies what it needs from the NPC and its table row and then opens
 * the window; the hooks that follow read those fields, so they must be set first. News from
 * MapMode keeps the number current. At the player's own entrance a countdown runs to DigOn unless
 * onClickJoin stops it.
 */
namespace com.game.module.Digger;

/// <summary>At the entrance of a hidden dungeon. Whoever has dug it out and does not go in digs on after ten seconds.</summary>
public sealed partial class MysticalFBView : WindowView<MysticalFBView>
{
    private const int SecondsToDecide = 10, Callings = 3;

    [Child] private Button btn_join;
    [Child] private Label title_2, desc, pepoleNum, downTime;
    [Child("content/grid/item{0}", 12)] private ItemContainer[] goodsList;

    private uint NpcId, mapId, bossId, pepole_curEnterNum, pepole_max;

    public override string url => "UI/Wabao/MysticalFBView.assetbundle";

    /// <summary>For the player's calling where there is a list for each; the best first, and equipment before items as good.</summary>
    public static IEnumerable<PGoodsSimple> DropsOf(string goods, int job)
    {
        // With three or more lists the job picks one, so job 2 reads index 1; with fewer, the
        // first list is taken. An index outside the lists gives an empty string instead of an
        // exception.
        var lists = StringUtils.GetValueListFromString3(goods);
        return Rewards.Of(lists.ElementAtOrDefault(lists.Length >= Callings ? job - 1 : 0) ?? "")
            .OrderByDescending(static drop => (ColorOf(drop.id), GoodsConst.IsEquip(drop.id)));

        // Goods without a table row sort as colour 0.
        static int ColorOf(uint id) => GoodsConst.IsEquip(id) ? BaseDataMgr.instance.getEquipVo(id)?.color ?? 0 : BaseDataMgr.instance.getGoodsVo(id)?.color ?? 0;
    }

    public void OpenView(BaseDisplay display)
    {
        if (display.Vo is not NpcVo npc || BaseDataMgr.instance.GetDataById<SysmysteryVo>(npc.NpcId) is not { } dungeon) return;
        // npc.Id stands for this one entrance and is compared with the news and with myNpcId;
        // npc.NpcId above finds the table row.
        NpcId = (uint)npc.Id;
        mapId = dungeon.map;
        bossId = dungeon.boss_id;
        pepole_curEnterNum = npc.currEnterNum;
        pepole_max = npc.enterNumMax;
        OpenView();
    }

    public void updateEnterNum(uint entered) => pepoleNum.Text = ColorConst.Color4Text(Word("MysticalFBView_300", entered, pepole_max));

    protected override void Init()
    {
        title_2.Text = ColorConst.Color2Text(Word("MysticalFBView_100"));
        desc.Text = ColorConst.Color3Text(Word("MysticalFBView_200"));
        btn_join.onClick = _ => onClickJoin();
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen<uint[]>(MapMode.Instance, MapMode.UPDATE_NPCFB_ENTERNUM, news =>
    {
        // Matches an array of exactly two numbers, and passes over news of another entrance.
        if (news is [var npc, var entered] && npc == NpcId) updateEnterNum(entered);
    });

    protected override void HandleAfterOpenView()
    {
        updateEnterNum(pepole_curEnterNum);
        updateItemIcon();
        var isOwn = NpcId == DiggerModle.Instance.myNpcId;
        downTime.Object.SetActive(isOwn);
        if (isOwn) WhileOpen.CountDown(downTime, Deadline.In(SecondsToDecide, ClockKind.Game),
            static left => ColorConst.Color4Text(Word("MysticalFBView_400", left)), DigOn);
    }

    /// <summary>After a lost link the entrance is shown anew, with those who have gone in meanwhile.</summary>
    protected override void Fill()
    {
        if (NpcMgr.Instance.Shown(NpcId) is { } entrance) updateEnterNum(entrance.currEnterNum);
    }

    private void updateItemIcon()
    {
        var drops = DropsOf(BaseDataMgr.instance.Find<SysMonsterVo>(bossId)?.goods_normal ?? "", MeVo.instance.job).ToList();
        foreach (var (i, slot) in goodsList.Index())
        {
            // Slots beyond the drops are hidden, as an earlier boss may have filled them; drops
            // beyond the twelfth are not shown.
            slot.SetActive(i < drops.Count);
            if (i < drops.Count) DiggerView.ShowNamed(slot, drops[i].id, drops[i].count);
        }
    }

    private void onClickJoin()
    {
        // Left running, the countdown could still reach DigOn while the scene is changing.
        WhileOpen.Stop(downTime);
        downTime.Object.SetActive(false);
        MapMode.Instance.changeScene(mapId, npcId: NpcId);
    }

    private void DigOn()
    {
        CloseView();
        DiggerModle.Instance.AutoNext();
    }
}

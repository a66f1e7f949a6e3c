using System.Collections;
using System.Numerics;

namespace com.game.module.Battle;

// What reaches the player from the ground.
public sealed partial class BattleView
{
    private const string ChestIcon = "600005";

    /// <summary>Gold that comes closer together than this is told in one sum.</summary>
    private const float GoldPause = 0.3f;

    private static readonly Vector3 DropItemPlace = new(-95, -184.6f, 0);

    [Child("fuben/touxiang/item")] public SceneObject dropItem;
    [Child("fuben/touxiang/money")] public SceneObject dropMoney;
    [Child("fuben/touxiang/item/icon")] private Sprite dropItemIcon;
    [Child("dungeonCopy")] private SceneObject tallyPanel;

    private uint TempGoldNum;
    private double showGoldTime;
    private bool isGoldWaiting;

    public DungeonCopyView dungeonCopy { get; } = new();
    public DropTallies? Tallies { get; private set; }

    private void InitDrops()
    {
        dungeonCopy.buildView(tallyPanel);
        dungeonCopy.Hide();
        Tallies = new(dungeonCopy);
    }

    /// <summary>Who comes back to the same dungeon after a lost link goes on counting.</summary>
    [At(EnterScene.DropInfo)]
    public void InitDropInfo()
    {
        DropGoodsController.flyNum = 0;
        if (Tallies == null) return;
        if (!MapControl.Instance.IsBack) Tallies.Reset();
        HideDropText();
        dropItem.SetActive(false);
        dropMoney.SetActive(false);
    }

    /// <summary>Counts a drop that has reached the player.</summary>
    public void AddItemNum(uint goodsId, uint num)
    {
        if (AppMap.Instance.me?.Controller != null) Tallies?.Add(goodsId, num);
    }

    public void ShowGoldText(ActionDisplay? me, uint num)
    {
        showGoldTime = Clock.RealTime + GoldPause;
        TempGoldNum += num;
        if (!isGoldWaiting) Routines.Start(null, TellGold(me));
    }

    private IEnumerator TellGold(ActionDisplay? me)
    {
        isGoldWaiting = true;
        while (Clock.RealTime < showGoldTime) yield return null;
        isGoldWaiting = false;
        if (me?.Controller.Exists == true) HeadInfoItemManager.Instance.ShowDropTextByTarget(me, HeadInfoItemType.Gold, $"+{TempGoldNum}", isMe: true);
        TempGoldNum = 0;
    }

    public void ShowGoodsAnima() => MainView.Instance.ShowGoodsAnima();

    public void HideDropText() => dungeonCopy.Hide();

    public void SetDropItemPos(Vector3 pos) => dropItem.Transform.LocalPosition = pos;

    public void SetDropItemIocn(string id) => dropItemIcon.SpriteName = id;

    public void GoodsShowEnd(SceneObject goods) => goods.Destroy();
}

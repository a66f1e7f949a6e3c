using System.Numerics;

namespace com.game.module.Digger;

// From one dig to the next, as if the player did it: take the find, use the next map, walk. It ends with the maps, or at a boss.
public sealed partial class DiggerModle
{
    private const float Beside = 1;
    private const int SecondsToAdmire = 5;

    /// <summary>What the player's last dig has put into the scene.</summary>
    public ulong myBoxId { get; private set; }
    public ulong myNpcId { get; private set; }

    public void AutoWabao(uint goodsId)
    {
        if (!listDiggerPosCountsId(goodsId)) return;
        this.goodsId = goodsId;
        if ((goodsId == LowMap ? CurRunPathVo_low : CurRunPathVo_High) is { } way) MapMode.LeaveFor(() => SetOut(way));
    }

    private void SetOut(RunPathVo way)
    {
        ViewManager.CloseAllView(force: false);
        MessageManager.Show(Word("DiggerModle_100", $"[09C600]{BaseDataMgr.instance.GetMapVo(way.MapId)?.name}[-]"));
        if (BattleMode.Instance.IsHalfAutoSystem && AppMap.Instance.me?.Controller is MeControler hero)
        {
            hero.AiController?.SetHalfAi(false);
            hero.ACTControler?.SetImmediately("idel");
        }
        AutoRoad.moveTo(way, ShowDiggerIcon);
        if (StandsInGate() && AutoRoad.rolePaths is [var next, ..]) MapMode.Instance.SetOut(next);
    }

    public void ShowDiggerIcon(BaseControler controler)
    {
        MessageManager.Show(Word("DiggerModle_200"));
        ShowTips = true;
    }

    public void getRewardAfter()
    {
        rewardGoodsId = FaceOf(Find, rewardGoodsId);
        var alert = CommonNewItemsAlertView.Instance;
        alert.addOneGoods(rewardGoodsId, rewardNum);
        alert.addComplete(SecondsToAdmire);
        alert.CallBack = NexItemsCallBack;
    }

    public void NexItemsCallBack()
    {
        if (Find != DiggerType.Item) Timers.After(0.5f, AutoOpen);
        else if (ChooseNextMap()) AutoNext();
    }

    public void AutoNext()
    {
        if (GoodsMode.Instance.GetPGoodsByGoodsId(goodsId) is not { } map) return;
        GoodsControl.Instance.UseGoods(map.id);
        FollowNext(goodsId);
    }

    public void SpecialAutoNext()
    {
        if (ChooseNextMap()) Timers.After(1, AutoNext);
    }

    public void AutoOpen()
    {
        var scene = AppMap.Instance;
        if (Find == DiggerType.MysticalFB)
        {
            if (scene.serverNpcList.Find(static npc => npc.Vo is NpcVo { NpcId: FB_SMALL_NPC_ID or FB_BIG_NPC_ID } && IsBeside(npc)) is not { } entrance) return;
            myNpcId = entrance.Vo!.Id;
            ClickEventHandler.hitCallback(entrance);
        }
        else if (Find is DiggerType.box or DiggerType.GoldTree)
        {
            var kind = Find == DiggerType.box ? BOX_NPC_ID : GOLDTREE_NPC_ID;
            if (scene.monsterList.Find(monster => monster.MonsterVo?.id == kind && IsBeside(monster)) is { } thing)
            {
                if (kind == BOX_NPC_ID) myBoxId = thing.Vo!.Id;
                ClickEventHandler.hitCallback(thing);
            }
            SpecialAutoNext();
        }
    }

    private DiggerType Find => (DiggerType)rewardType;

    private static bool IsBeside(BaseDisplay thing) =>
        thing.GoBase.Exists && AppMap.Instance.me?.GoBase is { IsDestroyed: false } hero
            && Vector3.Distance(thing.GoBase.Transform.Position, hero.Transform.Position) <= Beside;

    /// <summary>Who stands in a wild boss's gate already does not step into it.</summary>
    private static bool StandsInGate() =>
        AppMap.Instance.me?.GoBase is { IsDestroyed: false } hero && AppMap.Instance.CheckTransformPos(hero.Transform.Position) is { } gate
        && BaseDataMgr.instance.GetDataById<SysTransPosVo>((uint)gate.id)?.type == MapTransformConst.POS_TYPE_WILDBOSS;

    private void SetOutIfAsked()
    {
        if (isFirstRequest_low)
        {
            isFirstRequest_low = false;
            AutoWabao(LowMap);
        }
        else if (isFirstRequest_high)
        {
            isFirstRequest_high = false;
            AutoWabao(HighMap);
        }
    }

    /// <summary>Whether there is a map to be used next. When only the other kind is left and a place is known, the player walks there instead.</summary>
    private bool ChooseNextMap()
    {
        if (MapParser.Instance.IsShowQuitTips) return false; // he has been called into a dungeon meanwhile
        if (GoodsMode.Instance.getGoodsCountInBag(goodsId) > 0) return true;
        var other = goodsId == LowMap ? HighMap : LowMap;
        if (GoodsMode.Instance.getGoodsCountInBag(other) == 0) return false;
        if (listDiggerPos is [var known, ..])
        {
            AutoWabao(known.goods);
            return false;
        }
        goodsId = other;
        return true;
    }
}

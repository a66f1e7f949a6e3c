using System.Numerics;
using com.game.module.Battle;
using com.world.bases.consts;

namespace com.world.bases;

/// <summary>
/// Sits on something that has dropped and decides when it is picked up: potions work at once, chests and money fly to the player. Its object's
/// name tells what it is: kind, item and count. The other parts of the class hold the potions and the flight.
/// </summary>
public partial class DropGoodsController : Component
{
    private const float Near = 1.5f, NearByHand = 4.5f, OpensAfter = 2, Picked = -1;
    private const int LeastGold = 30, MostGold = 49;

    protected float startTime;

    /// <summary>It has been taken; nothing else happens to it.</summary>
    protected bool isGetBox { get; private set; }

    public int dropType { get; private set; }
    public uint goodsValue { get; private set; }
    public uint dropNum { get; private set; }

    public BaseDisplay? Me { get; set; }

    private bool isMedicine => dropType is DisplayType.SUBTYPE_HP or DisplayType.SUBTYPE_MP;

    private static MeDisplay? Hero => AppMap.Instance.me;

    private bool IsHeroNear => Hero?.Controller is { IsDestroyed: false } controler && GetBox(controler.Transform.Position);

    protected override void OnStart()
    {
        startTime = (float)Clock.Time;
        if (Object.Name.Split('-') is [var kind, var item, var count, ..] && int.TryParse(kind, out var type)
            && uint.TryParse(item, out var id) && uint.TryParse(count, out var num))
        {
            dropType = type;
            goodsValue = id;
            dropNum = num;
        }
        else Log.Error($"'{Object.Name}' does not tell what has dropped");
    }

    protected override void OnStep() => PickUp();

    /// <summary>Whether a place is within reach: a square, larger where the player picks up by hand.</summary>
    public bool GetBox(Vector3 pos)
    {
        var reach = Me is { cannotAutoPick: true } ? NearByHand : Near;
        return Math.Abs(pos.X - Transform.Position.X) <= reach && Math.Abs(pos.Z - Transform.Position.Z) <= reach;
    }

    protected virtual void PickUp()
    {
        if (isGetBox || Me is not { } me) return;
        var canTake = !me.cannotPick && (IsHeroNear || !me.cannotAutoPick && BattleMode.Instance.IsHalfAutoSystem);
        if (isMedicine)
        {
            if (canTake) pickUpMedicine();
            else if (MapMode.CanGoToNextPhase) me.Dispose();
        }
        else if (canTake || me is { cannotAutoPick: false, cannotPick: false } && (Clock.Time - startTime > OpensAfter && startTime > 0 || MapMode.CanGoToNextPhase))
        {
            pickUpBox();
            startTime = Picked;
        }
    }

    /// <summary>The player has tapped it.</summary>
    public void BePicked()
    {
        if (isGetBox) return;
        if (isMedicine) pickUpMedicine(); else pickUpBox();
    }

    public void pickUpBox()
    {
        isGetBox = true;
        OpenBoxCallBack();
    }

    /// <summary>Hands it to the open panels, which let it fly.</summary>
    public void OpenBoxCallBack()
    {
        if (MyCamera.Instance is { } eye && eye.UiCamera is { } ui)
            BattleMode.Instance.GoodsPos = ui.ScreenToWorld(eye.MainCamera.WorldToScreen(Transform.Position));
        BattleMode.Instance.AddDropKey(Me?.Key ?? "");
        if (dropType == DisplayType.SUBTYPE_BAOXIANG) SoundMgr.Instance.PlayUIAudio("3025");
        if (dropType != DisplayType.SUBTYPE_MONEY) return;
        SoundMgr.Instance.PlayUIAudio("3023");
        if (Me is { cannotAutoPick: true } && Hero is { } hero)
            HeadInfoItemManager.Instance.ShowDropTextByTarget(hero, HeadInfoItemType.Gold, $"+{Randomizer.Range(LeastGold, MostGold + 1)}", true);
    }
}

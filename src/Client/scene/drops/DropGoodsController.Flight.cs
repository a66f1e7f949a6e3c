using System.Collections;
using System.Numerics;

namespace com.world.bases;

// The flight to the player, one drop after the other.
public partial class DropGoodsController
{
    private const int MostInFlight = 30;
    private const float
        Between = 0.05f,
        Smallest = 0.8f,
        ShrinkSpeed = 2,
        StepAFrame = 0.8f,
        Arrived = 0.3f;

    /// <summary>How many drops wait for their flight or are in the air; the fight's panel begins again at 0 on every map.</summary>
    [OfPlayer] public static int flyNum { get; set; }

    public void FlyToMe() => StartRoutine(Fly());

    private IEnumerator Fly()
    {
        if (flyNum < MostInFlight) yield return Wait.Seconds(flyNum++ * Between);
        Me?.ShowFootShadow(false);
        EffectMgr.Instance.ClearFoTarget(Object);
        var (share, size) = (1f, Transform.LocalScale);
        while (Hero?.GoBase is { IsDestroyed: false })
        {
            yield return null;
            if (share > Smallest) Transform.LocalScale = size * (share -= ShrinkSpeed * Clock.Delta);
            if (Hero?.GoBase is not { IsDestroyed: false } hero) break;
            Transform.Position = Transform.Position.Towards(hero.Transform.Position, StepAFrame);
            if (share <= Smallest && Vector3.DistanceSquared(Transform.Position, hero.Transform.Position) <= Arrived) break;
        }
        BattleView.Instance.AddItemNum(goodsValue, dropNum);
        flyNum = Math.Max(0, flyNum - 1);
        FlyOverCallBack();
        Me?.Dispose();
    }

    /// <summary>The flight is over.</summary>
    protected virtual void FlyOverCallBack() { }
}

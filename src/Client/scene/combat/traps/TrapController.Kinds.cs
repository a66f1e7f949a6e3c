using static com.game.vo.TrapVo.TrapVoIdType;

namespace com.world.bases;

// What each kind of trap does once it shows.
public partial class TrapController
{
    /// <summary>Ground that acts while one stands on it. Numbers: how much, every how many milliseconds; for speed, the kind of change and how much.</summary>
    private enum Area { Hurts = 1, Drains = 2, ChangesSpeed = 3 }

    /// <summary>What comes and goes. Numbers: milliseconds before it acts, how much, every how many, and a buff's level or 1 for a share of health.</summary>
    private enum Timed { Seeks = 1, Hurts = 2, Gold = 3, Buff = 5 }

    /// <summary>What breaks. Numbers: how many blows it takes, and then the item; the effect and the damage; the shape and the reach.</summary>
    private enum Thing { Chest = 1, Barrel = 2, Barrier = 3 }

    private enum SpeedChange { Less = 1, ShareLess, More, ShareMore }

    private enum Blocked { Centre = 1, Square, AlongX, AlongZ }

    private const string ChestSound = "3020", BarrelSound = "3022", Sting = "401141";
    private const uint GoldItem = 900003;

    private Every look = new(0.5f);
    private double _attackTime = double.NegativeInfinity;
    private int _attackCount;
    private bool _isInJianSuArea;

    public bool IsBreakable => Type == TYPE_THING;

    public bool IsChest => IsBreakable && (Thing)Row.subType == Thing.Chest;

    private bool IsBarrier => IsBreakable && (Thing)Row.subType == Thing.Barrier;

    private void Act(MeDisplay hero)
    {
        switch (Type)
        {
            case TYPE_SOLID: ActAsArea(); break;
            case TYPE_LOCK: ActInTime(hero); break;
            case TYPE_THING when _attackCount <= 0: Break(); break;
            case TYPE_BUFF when look.IsDue() && HasHeroInRange: MapControl.Instance.PickElemBuff(trapVo!.Id); break;
            case >= TYPE_CANDY and <= TYPE_CAMP when look.IsDue(): OfferToGather(hero); break;
        }
    }

    /// <summary>The hero is in range and has been left alone for so many milliseconds.</summary>
    private bool Strikes(int every)
    {
        if (Clock.Time - _attackTime <= every / Thousand || !HasHeroInRange) return false;
        _attackTime = Clock.Time;
        return true;
    }

    private static void Hurt(long amount)
    {
        if (MeVo.instance.CurHp == 0 || AppMap.Instance.me is not { } hero) return;
        DirectHit.Hurt(hero, (ulong)amount, showsLastBlow: false);
        if (MeVo.instance.CurHp > 0)
            EffectMgr.Instance.CreateSkillEffect(new()
            {
                URL = UrlUtils.GetSkillEffectUrl(Sting), Target = hero.GoBase, BasePosition = hero.Place, Offset = new(0, 0.55f, 0), Zoom = 1, NeedCache = true,
            }, false, false);
        DirectHit.Report(MeVo.instance, BuffControl.UPDATE_REDUCE_HP, (ulong)amount);
    }

    // ---- areas -------------------------------------------------------------------------------------------------------

    private void ActAsArea()
    {
        switch ((Area)Row.subType)
        {
            case Area.Hurts when Strikes(Number(1)): Hurt(Number(0)); break;
            case Area.Drains when Strikes(Number(1)): MeVo.instance.CurMp -= Math.Min((uint)Number(0), MeVo.instance.CurMp); break;
            case Area.ChangesSpeed: _isInJianSuArea = HasHeroInRange; break;
        }
    }

    /// <summary>Changes the hero's speed if it stands in the trap.</summary>
    public bool CheckAndReduceSpeed()
    {
        if (!_isInJianSuArea || AppMap.Instance.me?.Controller is not ActionControler hero) return false;
        float speed = Math.Max(hero.MoveSpeed, 1), by = Number(1);
        hero.MoveSpeedRadio = Math.Max(0, (SpeedChange)Number(0) switch
        {
            SpeedChange.Less => (speed - by) / speed,
            SpeedChange.ShareLess => 1 - by / GameConst.PROB_FULL_F,
            SpeedChange.More => (speed + by) / speed,
            SpeedChange.ShareMore => 1 + by / GameConst.PROB_FULL_F,
            _ => hero.MoveSpeedRadio,
        });
        return true;
    }

    // ---- what comes and goes -----------------------------------------------------------------------------------------

    private void SeekHero()
    {
        if (Type == TYPE_LOCK && (Timed)Row.subType == Timed.Seeks && AppMap.Instance.me is { Controller: not null } hero) Transform.Position = hero.Place;
    }

    private void ActInTime(MeDisplay hero)
    {
        var shown = Clock.Time - shownAt;
        if (_effectControler!.getActionTime() is > 0 and var lasts && shown > lasts)
        {
            _effectControler.Reset(true);
            shownAt = null;
            showsAt = Clock.Time + Row.interval / Thousand;
            if (!Row.recycle) Remove();
            return;
        }
        if (shown <= Number(0) / Thousand || !Strikes(Number(2))) return;
        var value = Number(1);
        switch ((Timed)Row.subType)
        {
            case Timed.Seeks or Timed.Hurts: Hurt(Number(3) == 1 ? value * (long)MeVo.instance.Hp / GameConst.PROB_FULL_I : value); break;
            case Timed.Gold: GiveGold(hero, value); break;
            case Timed.Buff: BuffMode.Instance.AddBuff((uint)value, (uint)Number(3), hero, true, _centerController?.Me as ActionDisplay, 0); break;
        }
    }

    private static void GiveGold(MeDisplay hero, int gold)
    {
        HeadInfoItemManager.Instance.ShowDropTextByTarget(hero, HeadInfoItemType.Gold, $"+{gold}", true);
        BattleView.Instance.AddItemNum(GoldItem, (uint)gold);
        CopyMode.Instance.NotifyGetGoldItem((uint)gold, 0);
    }

    // ---- what breaks -------------------------------------------------------------------------------------------------

    /// <summary>Takes a blow; false when it has had enough.</summary>
    public bool ReduceAttackCount()
    {
        if (_attackCount < 1) return false;
        _attackCount--;
        return true;
    }

    private void Break()
    {
        var place = Transform.Position;
        switch ((Thing)Row.subType)
        {
            case Thing.Chest:
                SoundMgr.Instance.PlayUIAudio(ChestSound);
                if (Number(1) != 0) MapControl.Instance.CreateDrop((uint)Number(1), place.X, place.Z, false, 0, 0, 1);
                break;
            case Thing.Barrel: // it hurts whoever broke it, from however far
                SoundMgr.Instance.PlayUIAudio(BarrelSound);
                var blast = new Effect { URL = UrlUtils.GetSkillEffectUrl($"{Number(1)}"), BasePosition = place, AutoDestroy = true };
                EffectMgr.Instance.CreateSkillEffect(blast, false, false);
                Hurt(Number(2));
                break;
            case Thing.Barrier: setTileBlock(false, Number(1), Number(2)); break;
        }
        Remove();
    }

    /// <summary>Closes the tiles around the trap, or opens them again.</summary>
    public void setTileBlock(bool value, int rangeType, int range)
    {
        var (x, z) = (TileConstant.ToTile(Transform.Position.X), TileConstant.ToTile(Transform.Position.Z));
        var alongX = (Blocked)rangeType is Blocked.Square or Blocked.AlongX ? range : 0;
        var alongZ = (Blocked)rangeType is Blocked.Square or Blocked.AlongZ ? range : 0;
        for (var dx = -alongX; dx <= alongX; dx++)
            for (var dz = -alongZ; dz <= alongZ; dz++)
                AutoRoad.GetAstar().setTileWalkable(x + dx, z + dz, !value);
    }

    // ---- what is gathered --------------------------------------------------------------------------------------------

    private void OfferToGather(MeDisplay hero)
    {
        if (Type == TYPE_COLLECTION && !TaskModel.Instance.IsCollection(Row.id) || Type == TYPE_CRYSTA && !ResourceFightMode.Instance.HasCrystalCount()
            || hero.Controller!.ACTControler is { State: ActionState.DEATH } or { TempState: ActionState.DEATH }) return;
        if (!HasHeroInRange) CollectMode.Instance.CollectOut((uint)trapVo!.Id);
        else if (AppMap.Hero is { IsWalking: false }) CollectMode.Instance.CollectIn(trapVo!, CollectType.Trap); // not in passing
    }
}

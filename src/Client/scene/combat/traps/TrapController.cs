using System.Numerics;
using static com.game.vo.TrapVo.TrapVoIdType;

namespace com.world.bases;

/// <summary>
/// What a trap does, and only to the hero. It waits, shows, and then acts by its kind; the other part of the class holds the kinds. Some kinds
/// are seen as an effect and do nothing before that has come.
/// </summary>
public partial class TrapController : Component
{
    private const float Thousand = 1000, Faint = 0.3f;

    private EffectControler? _effectControler;
    private BaseControler? _centerController;

    /// <summary>The numbers of its row, which each kind reads in its own way.</summary>
    private int[] data = [];

    private double showsAt;
    private double? shownAt;

    [NotStored] public TrapVo? trapVo;

    /// <summary>It is on its way out and does nothing more.</summary>
    public bool isRemoved { get; private set; }

    private SysTrapVo Row => trapVo!.SysTrapVo!;

    private TrapVo.TrapVoIdType Type => (TrapVo.TrapVoIdType)Row.type;

    private bool IsEffect => Type is TYPE_SOLID or TYPE_LOCK or TYPE_BUFF or TYPE_CANDY;

    private bool HasHeroInRange => AppMap.Instance.me is { } hero && Vector3.Distance(Transform.Position, hero.Place) * Thousand <= Row.range;

    public void SetCenterController(BaseControler? controller) => _centerController = controller;

    public void SetEffectGameObject(SceneObject effect) => SetEffectObject(effect);

    public void SetEffectObject(SceneObject effect)
    {
        _effectControler = effect.Get<EffectControler>();
        _effectControler?.SetLoop(true);
    }

    protected override void OnStart()
    {
        data = StringUtils.GetArrayStringToInt(Row.data);
        showsAt = Clock.Time + Row.delay / Thousand + trapVo!.delay;
        if (IsBreakable) _attackCount = Number(0);
        if (IsBarrier) setTileBlock(true, Number(1), Number(2));
        SeekHero();
        if (Row.show_name && MapParser.Instance.isHalf_Transparent(Transform.Position.X, Transform.Position.Z)) ModelEffectManager.ChangeAlpha(Object, Faint);
    }

    protected override void OnStep()
    {
        if (CopyClearManager.Instance.HasOvered || isRemoved || MapMode.InStoryMove || IsEffect && !_effectControler.Exists) return;
        if (AppMap.Instance.me is { Controller: not null } hero && !MeVo.instance.isNoBeAttack() && IsArmed()) Act(hero);
    }

    private bool IsArmed()
    {
        if (shownAt != null) return true;
        if (Clock.Time <= showsAt)
        {
            _effectControler?.Object.SetActive(false);
            return false;
        }
        shownAt = Clock.Time;
        SeekHero();
        _effectControler?.Show();
        return true;
    }

    private int Number(int index) => index < data.Length ? data[index] : 0;

    /// <summary>A thing that can break is seen to, before it is gone.</summary>
    public void Remove()
    {
        isRemoved = true;
        if (IsBreakable && _centerController?.Me?.GoCloth?.Get<ClipAnimation>() is { } clips && clips[ActionState.NAME_DEATH] is { } breaking)
        {
            clips.Play(ActionState.NAME_DEATH);
            Timers.After(breaking.Length, Leave);
        }
        else Leave();
    }

    private void Leave()
    {
        if (IsDestroyed) return;
        TrapSpawnMgr.Instance.ClearState(trapVo!.X, trapVo.Y);
        AppMap.Instance.remove(_centerController?.Me, true);
    }

    public void Dispose()
    {
        if (_effectControler.Exists) _effectControler.Clear(true);
        _effectControler = null;
    }
}

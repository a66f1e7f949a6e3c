using com.game.module.Guide;
using com.game.module.Skill;
using com.game.module.Trump;
using com.world.bases.consts;

namespace com.world.bases;

// What floats over a pet: its bar, what it says, and the sign that it has fallen.
public partial class PetDisplay
{
    private const float SpeechTime = 4, BarTime = 2;

    /// <summary>The bar hides itself some time after each change.</summary>
    private bool needAutoHideHealth = true;

    /// <summary>Adds the speech bubble, the bar where one is wanted, and the sign of a fallen pet.</summary>
    internal void AddHead(ActionControler controler)
    {
        if (HudView.Instance is not { } hud) return;
        var map = MapParser.Instance;
        var pivot = PointAt("pivot", Top + 0.3f).Transform;
        if (hud.AddItem("msg", pivot, HudView.Type.Pet, 18) is { } bubble)
        {
            controler.GoBossMsg = bubble;
            InitSpeakView(bubble);
        }
        var isOther = (Vo as TrumpVo)?.MasterVo != MeVo.instance;
        if ((map.MapVo?.type != MapTypeConst.CITY_MAP && isOther && !map.IsGuildRift || map.IsZiFuFight)
            && hud.AddItem("health", pivot, HudView.Type.Pet, 18) is { } bar)
        {
            InitHealthView(bar);
            controler.GoHealth = bar;
            SetHealthNeedHide(!map.IsZiFuFight);
        }
        if (hud.AddPetDeathHead(PointAt("PetDeathFollow", Top).Transform) is not { } sign) return;
        if (sign.Children is [var mark, ..])
        {
            var bounce = PositionTween.Begin(mark, 0.6f, System.Numerics.Vector3.Zero);
            bounce.From = new(0, 8, 0);
            bounce.Style = PlayStyle.PingPong;
        }
        controler.GoDeath = sign;
        sign.SetActive(false);
    }

    public override void InitHealthView(SceneObject healthView)
    {
        base.InitHealthView(healthView);
        ShowSide((Vo as TrumpVo)?.MasterVo);
    }

    public void SetHealthNeedHide(bool boo)
    {
        needAutoHideHealth = boo;
        if (!boo && Controller?.GoHealth is { IsDestroyed: false } bar) bar.SetActive(true);
    }

    public void MyDataUpdate(int code)
    {
        if (code != BaseRoleVo.DATA_HP_UPDATE || !_healthSlider.Exists || GetVo() is not { } role) return;
        if (Type == DisplayType.PET)
        {
            ShowHealth();
            if (role.CurHp == 0)
            {
                HpViewHide();
                return;
            }
        }
        ShowBar(!role.isHide() && !NoBeFind);
        if (needAutoHideHealth) Timers.Replace(ref handler, BarTime, HpViewHide);
    }

    /// <summary>Called while the pet thinks. All pets of the scene take turns.</summary>
    public void SpeakWord()
    {
        if (!_speakObject.Exists || IsUnwanted || MapMode.InStory || GuideModel.IsFirstGuideMap(MeVo.instance.mapId)) return;
        var mode = TrumpMode.Instance;
        if (mode.nextSpeak > Clock.Time) return;
        var isFirst = mode.nextSpeak == 0;
        mode.nextSpeak = Clock.Time + mode.GetPetSayInternal();
        if (!isFirst && mode.GetPetSay() is { Length: > 0 } line) Say(line, SpeechTime);
    }

    // Moments at which scripts may let pets speak

    public void SpeakCityWords() { }
    public void SpeakBossAppearWords() { }
    public void SpeakBossDeadWords() { }
    public void SpeakDeadWords() { }
    public void SpeakBadHurtWords() { }
}

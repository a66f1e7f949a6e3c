using com.game.module.Elf;
using com.game.module.GuardSprite;
using com.world.bases.consts;

namespace com.world.bases;

// Those who follow the player without fighting for themselves. Each comes anew whenever its record has changed.
public partial class PlayerDisplay
{
    private const float Small = 0.5f;

    public ConvoyDisplay? m_ConvoyElf { get; private set; }
    public GuardDisplay? guardDisplay { get; private set; }
    public ElfNDisplay? m_ElfNDisplay { get; private set; }
    public DancerDisplay? dancerDisplay { get; private set; }
    public SpellbookDisplay? spellbookDisplay { get; private set; }

    private static bool HasNoCompanions => MapParser.Instance is { IsMarryMap: true } or { MapVo.type: MapTypeConst.QUIZ_MAP };

    /// <summary>Outside of cities only the player at this client has the small ones around.</summary>
    private bool HasSmallOnes => MapParser.Instance.MapVo?.type == MapTypeConst.CITY_MAP || this == AppMap.Instance.me;

    public void ResetGuardDisplay()
    {
        DisposeGuard();
        if (!HasSmallOnes || !Place(playerVo?.guardVO, Small)) return;
        playerVo!.guardVO!.MasterDisplay = this;
        guardDisplay = DisplayCreater.CreateGuard(playerVo.guardVO, true);
    }

    public void ResetElfNDisplay()
    {
        DisposeElf();
        if (!HasSmallOnes || !Place(playerVo?.m_ElfVo, Small)) return;
        playerVo!.m_ElfVo!.m_MasterDisplay = this;
        m_ElfNDisplay = DisplayCreater.CreateElfN(playerVo.m_ElfVo, true, ElfMode.Instance.IsTrailing, DisplayType.ELFN);
    }

    public void ResetSpellbookDisplay()
    {
        DisposeSpellbook();
        if (HasSmallOnes && Place(playerVo?.spellbookVo, Small))
        {
            playerVo!.spellbookVo!.m_MasterDisplay = this;
            spellbookDisplay = DisplayCreater.CreateSpellbook(playerVo.spellbookVo, true, DisplayType.SPELLBOOK);
        }
        Controller?.passiveSkillController?.Init(); // the book lends its talent while it is out
    }

    public void ResetDancerDisplay()
    {
        DisposeDancer();
        if (!GoBase.Exists || !Place(playerVo?.dancerVo, 1)) return;
        var dancer = playerVo!.dancerVo!;
        dancer.MasterDisplay = this;
        dancerDisplay = DisplayCreater.CreateDancer(dancer, true, DisplayType.DANCER);
        if (MapParser.Instance is { IsGoldCopy: true } or { IsExpCopy: true } or { isMaterialCopy: true }) return;
        var plate = HudView.Instance?.AddItem(dancer.SysAdvance?.name ?? "", dancerDisplay.GoBase.Transform, HudView.Type.Dancer, HeadSize);
        dancerDisplay.SetGoName(plate, Vo!.Name ?? "", dancer.Name, !IsMe);
        dancerDisplay.GoName = plate;
    }

    /// <summary>Puts a companion's record beside the player; false where it does not come.</summary>
    private bool Place(BaseRoleVo? companion, float size)
    {
        if (companion == null || HasNoCompanions || MapParser.Instance.IsZiFuFight) return false;
        var at = GoBase.Transform.Position;
        companion.X = at.X - 1;
        companion.Y = at.Z + 1;
        companion.ModelLoadCallBack = display => ShowCompanion(display, size);
        return true;
    }

    private void ShowCompanion(BaseDisplay companion, float size)
    {
        if (!companion.GoBase.Exists) return;
        companion.GoBase.Transform.LocalScale = new(size);
        companion.GoBase.SetActive(GuardSpriteMode.Instance.isShowGuard);
        if (!IsUnwanted) return;
        companion.GoCloth?.SetActive(false);
        (companion as DancerDisplay)?.GoName?.SetActive(false);
    }

    /// <summary>They come and go with the player's wish to see the others.</summary>
    public void ShowCompanions(bool isShow)
    {
        foreach (var companion in (ReadOnlySpan<BaseDisplay?>)[guardDisplay, m_ElfNDisplay, spellbookDisplay, dancerDisplay]) companion?.GoCloth?.SetActive(isShow);
        dancerDisplay?.GoName?.SetActive(isShow);
    }

    private void ShowGuard() => guardDisplay?.GoBase.SetActive(GuardSpriteMode.Instance.isShowGuard);

    /// <summary>Shows whom a task sends along, on the maps where that one goes.</summary>
    public void CreateConvoyMode(ConvoyTaskVo? vo, Transform? target = null)
    {
        DisposeConvoyMode();
        if (vo?.SysTaskConveyVo is not { } row || MapMode.IsChangingScene || !row.map.Contains(MeVo.instance.mapId)) return;
        var at = (target ?? GoBase.Transform).Position;
        vo.X = at.X - 1;
        vo.Y = at.Z + 1;
        m_ConvoyElf = ConvoyDisplay.CreateConvoy(vo);
    }

    public void DisposeGuard()
    {
        guardDisplay?.Dispose();
        guardDisplay = null;
    }

    public void DisposeElf()
    {
        m_ElfNDisplay?.Dispose();
        m_ElfNDisplay = null;
    }

    public void DisposeSpellbook()
    {
        spellbookDisplay?.Dispose();
        spellbookDisplay = null;
    }

    public void DisposeDancer()
    {
        dancerDisplay?.Dispose();
        dancerDisplay = null;
    }

    public void DisposeConvoyMode()
    {
        m_ConvoyElf?.Dispose();
        m_ConvoyElf = null;
    }
}

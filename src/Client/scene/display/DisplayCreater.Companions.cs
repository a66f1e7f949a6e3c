using com.game.module.Role;
using com.world.bases.consts;

namespace com.world.bases;

// Companions. Panels ask for them without the scene, and with a kind of their own.
public static partial class DisplayCreater
{
    private const byte PetJob = 20, DancerJob = 40;

    public static PetDisplay CreatePet(DisplayVo vo)
    {
        vo.Type = DisplayType.PET;
        vo.job = PetJob;
        if (vo is TrumpVo { SysTrump: { trump_res: [var first, ..] prints } row } pet)
            DressMonster(vo, row.model, prints.ElementAtOrDefault(pet.resGrade) is not 0 and var print ? print : first);
        else if (vo is TrumpVo { SysAdvance: { } stage }) DressMonster(vo, stage.trump, stage.trump_res);
        else Log.Error("宠物id错误");
        return Enter(new PetDisplay(), vo);
    }

    public static GuardDisplay CreateGuard(GuardVo vo, bool AddScene)
    {
        vo.Type = DisplayType.GUARD;
        if (BaseDataMgr.instance.GetDataById<SysGuardAdvance>((uint)vo.guardID) is { } stage) DressMonster(vo, stage.model, stage.print);
        return Enter(new GuardDisplay(), vo, AddScene);
    }

    public static DancerDisplay CreateDancer(DancerVo vo, bool AddScene, int type)
    {
        vo.Type = type;
        vo.job = DancerJob;
        if (vo.SysAdvance is { } stage) DressMonster(vo, stage.dancer, stage.dancer_res);
        return Enter(new DancerDisplay(), vo, AddScene);
    }

    public static ElfDisplay CreateElf(ElfVo vo, bool AddScene)
    {
        vo.Type = DisplayType.ELF;
        if (vo.ConvoyVo is { } row) DressMonster(vo, row.model, row.print);
        return Enter(new ElfDisplay(), vo, AddScene);
    }

    public static ElfNDisplay CreateElfN(ElfNVo vo, bool AddScene, bool IsTrailing, int type)
    {
        vo.Type = type;
        if (vo.ElfNInfo is { } row) DressMonster(vo, row.model, row.print);
        return Enter(new ElfNDisplay { IsTrailing = IsTrailing }, vo, AddScene);
    }

    public static SpellbookDisplay CreateSpellbook(SpellbookVo vo, bool AddScene, int type)
    {
        vo.Type = type;
        if (vo.SpellbookInfo is { } row) DressMonster(vo, row.model, row.model_res);
        return Enter(new SpellbookDisplay(), vo, AddScene);
    }

    public static HolyDisplay CreateHOLY(HolyVo vo, bool AddScene)
    {
        vo.Type = DisplayType.Holy;
        if (vo.ElfNInfo is { } row) DressMonster(vo, row.model, row.print);
        return Enter(new HolyDisplay(), vo, AddScene);
    }

    /// <summary>A fight spirit for a panel, which owns it: a monster, or the role that the stage's number names.</summary>
    public static BaseDisplay CreateFightSpiritObj(SysFightAwakeVo vo, Action<BaseDisplay>? callback)
    {
        const uint firstRole = 10000, firstWeapon = 1000;
        var display = new RoleDisplay();
        if (vo.route == 1)
        {
            var look = new DisplayVo { Type = DisplayType.ROLE_MODE, ModelLoadCallBack = callback };
            DressMonster(look, vo.model, vo.res);
            display.SetVo(look, true);
        }
        else if (vo.id - firstRole is >= 1 and <= 3 and var job)
            display.CreateRole((int)job, firstWeapon + job, 0, 0, 0, 0, 0, _ => callback?.Invoke(display));
        return display;
    }
}

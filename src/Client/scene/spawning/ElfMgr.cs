using com.world.bases.consts;

namespace com.world.bases;

/// <summary>Shows the elves that draw convoys, each the companion of its owner.</summary>
public sealed class ElfMgr : Singleton<ElfMgr>
{
    private readonly List<ElfVo> listWaitCreate = [], listElf = [];
    private Pace _pace = new(0.5f);

    public void AddDisplay(ElfVo elf)
    {
        if (GetElfVo(elf.Id) != null) return;
        listWaitCreate.Add(elf);
        listElf.Add(elf);
    }

    public void RemoveDisplay(List<ulong> ids)
    {
        foreach (var id in ids)
        {
            AppMap.Instance.remove(AppMap.Instance.GetDisplay($"{id}", DisplayType.ELF), true);
            listElf.RemoveAll(elf => elf.Id == id);
            listWaitCreate.RemoveAll(elf => elf.Id == id);
        }
    }

    public void SetData(ulong Id, List<ulong> robRoles, byte times)
    {
        if (GetElfVo(Id) is { } elf)
        {
            elf.robRoles = robRoles;
            elf.RobbedTimes = times;
        }
    }

    public ElfVo? GetElfVo(ulong id) => listWaitCreate.Find(elf => elf.Id == id) ?? listElf.Find(elf => elf.Id == id);

    public void Start() => _pace.Start();

    [At(ClearingScene.Elves)]
    private static void Leave()
    {
        Instance.Stop();
        Instance.Clear();
    }

    public void Stop() => _pace.Stop();

    /// <summary>Forgets the elves; the next ones come as before.</summary>
    public override void Clear()
    {
        listWaitCreate.Clear();
        listElf.Clear();
    }

    [At(EveryTick.Elves)]
    public void execute()
    {
        if (!_pace.IsDue() || listWaitCreate is not [var next, ..]) return;
        listWaitCreate.RemoveAt(0);
        DisplayCreater.CreateElf(next, true);
    }
}

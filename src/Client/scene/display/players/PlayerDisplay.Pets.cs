using System.Numerics;
using com.game.module.Trump;
using static com.world.bases.HudView;

namespace com.world.bases;

// The magic treasures that fight beside the player.
public partial class PlayerDisplay
{
    private const float TileSize = 0.62225395f;
    private const int Spread = 4, HeadSize = 18;

    public List<PetDisplay> PetList { get; } = [];

    /// <summary>Whose talent has given the player another shape.</summary>
    public PetDisplay? ChangeBodyPet { get; set; }

    public PetDisplay? StroyPetDisplay => PetList.FirstOrDefault();

    public PetDisplay? GetPetDisplay() => StroyPetDisplay;

    public PetDisplay? GetPetDisplay(uint id) => PetList.Find(pet => IsOf(pet, id));

    public bool ContainsPet(ActionDisplay? display) => display is PetDisplay pet && PetList.Contains(pet);

    public bool CheckPetsDeath() => PetList.TrueForAll(static pet => pet.GetVo() is { CurHp: 0 });

    public void SetPetAIEnabled(bool value)
    {
        foreach (var pet in PetList) pet.Controller?.AiController?.Enabled = value;
    }

    public void NotifyPetSummon()
    {
        if (IsMe) MeVo.instance.DataUpdate(MeVo.DataMyPetSummon);
    }

    /// <summary>Calls all pets anew, to the player or to another place.</summary>
    public void ResetAllPet(Transform? target = null)
    {
        if (Controller == null || playerVo is not { } player) return;
        DisposePets();
        foreach (var pet in player.lingBaoList.ToArray())
        {
            pet.Buffer = null;
            if (pet.MasterVo == MeVo.instance && pet.CurHp == 0) TrumpControl.Instance.SendHpChange(pet.trumpId, pet.Hp);
            ResetPet(pet, target);
        }
        if (player.lingBaoList.Count == 0) NotifyPetSummon();
    }

    public void ResetPet(TrumpVo vo, Transform? target = null)
    {
        vo.CurHp = vo.Hp;
        DisposePet(vo.trumpId);
        if (HasNoCompanions) return;
        var at = (target ?? GoBase.Transform).Position;
        var place = MapParser.Instance.IsZiFuFight ? SomewhereAround(at) : at + new Vector3(-1, 0, 1);
        vo.X = place.X;
        vo.Y = place.Z;
        vo.ModelLoadCallBack = PetLoadCallBack;
        vo.MasterDisplay = this;
        PetList.Add(DisplayCreater.CreatePet(vo));
    }

    /// <summary>Within a few tiles, where nothing stands in between: nobody would find out of the trees again.</summary>
    private static Vector3 SomewhereAround(Vector3 at)
    {
        for (var tries = 0; tries < 10; tries++)
        {
            var place = at + new Vector3(Randomizer.Range(-Spread, (float)Spread), 0, Randomizer.Range(-Spread, (float)Spread)) * TileSize;
            if (Ground.IsClear(at, place)) return place;
        }
        return at;
    }

    public void PetLoadCallBack(BaseDisplay display)
    {
        if (display is not PetDisplay { Vo: TrumpVo vo } pet) return;
        pet.GoBase.Transform.LocalScale = new(SizeOf(vo));
        pet.GoBase.Transform.Rotation = GoBase.Transform.Rotation;
        HideIfUnwanted(pet);
        if (pet.Controller is ActionControler controler) pet.AddHead(controler);
        if (vo.CurHp == 0) pet.Controller?.DoDeath();
        else if (this is MeDisplay) pet.ShowReliveEffect();
        NotifyPetSummon();
    }

    /// <summary>A grade beyond the list is as large as the last one in it.</summary>
    private static float SizeOf(TrumpVo vo)
    {
        if (vo.SysTrump?.model_ratio is { Length: > 0 } sizes) return sizes[Math.Clamp(vo.resGrade, 0, sizes.Length - 1)] / 100f;
        if (vo.SysAdvance == null) Log.Info("宠物ID错误");
        return 1;
    }

    private void HideIfUnwanted(PetDisplay pet)
    {
        if (!IsUnwanted) return;
        if (MapParser.Instance.MapVo?.type == MapTypeConst.CITY_MAP)
        {
            pet.GoBase.SetActive(false);
            pet.Controller?.SetGoNameVisible(false);
        }
        else pet.GoCloth?.SetActive(false);
    }

    public void DisposePets()
    {
        foreach (var pet in PetList.AsEnumerable().Reverse().ToArray()) pet.Dispose();
        PetList.Clear();
    }

    public void DisposePet(uint id)
    {
        if (PetList.FindLast(pet => IsOf(pet, id)) is not { } found) return;
        found.Dispose();
        PetList.Remove(found);
    }

    /// <summary>Scripts may change how pets are named here.</summary>
    public void ReloadTrumpGoName() { }

    private static bool IsOf(PetDisplay pet, uint id) => (uint)(pet.Vo?.Id ?? 0) == id;
}

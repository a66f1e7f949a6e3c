namespace com.world.bases;

public sealed partial class MapControl : BaseControl<MapControl>
{
    public static bool isCityMap => MapParser.Instance.MapVo?.type == MapTypeConst.CITY_MAP;

    /// <summary>Stories of dungeons may begin.</summary>
    public bool CanPlayCopyStory(uint mapId) => false;

    public void changeSceneByTransPoint(MapTransferVo transferVo) { }

    public void DoPetDeath(PetDisplay pet) => pet.Controller?.DoDeath();
}

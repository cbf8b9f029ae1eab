/*
 * Counts the station spots of each area in the era maps and compares them with the slot caps of
 * that area's ranks, skipping areas without stations.
 */
using Kelvory.Maps;

namespace Kelvory.ContentTool.Check.Economy;

/// <summary>In no era can an area open more slots than its map has stations.</summary>
public sealed class SlotsFitTheMaps : IRule
{
    public void Check(ContentSources content, Faults faults)
    {
        foreach (string file in content.List("content/maps", "map_era*.json"))
        {
            var map = MapLayout.Parse(File.ReadAllText(content.PathOf(file)));
            foreach (var area in map.Areas.Where(area => area.Stations != null))
            {
                int places = area.StationSpots.Count();
                foreach (var rank in content.Tables.Where("BuildingRank", "ID", area.Id))
                {
                    // The test comes before the break, so the first rank that needs a later era is
                    // still checked, just as Reach counts one rank further. For era 2 and needs of
                    // 2, 2, 3, 4, the first three are tested.
                    faults.Require(rank.Int("SlotLevelMax") <= places, rank, $"{file} has only {places} places");
                    if (rank.Int("NeedAgeLevel") > map.Era)
                        break;
                }
            }
        }
    }
}

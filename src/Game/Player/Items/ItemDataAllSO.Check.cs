using System.Globalization;
using System.Text;

namespace Brackenride;

// For those who make clothes and paint jobs: players' files know each by its place in its list, so a wrong number dresses riders in something else.
public sealed partial class ItemDataAllSO
{
    /// <summary>Tells the log which numbers are taken twice, and which aren't the place of their item.</summary>
    public void CheckForDuplicateItemIDsAndWrondIDs()
    {
        var (twice, misplaced) = (new StringBuilder(), new StringBuilder());
        Check("Torso", NumbersOf(ItemEquipmentSlot.Torso));
        Check("Helmet", NumbersOf(ItemEquipmentSlot.Head));
        Check("Legs", NumbersOf(ItemEquipmentSlot.Legs));
        Check("Bike skin", AllBikeSkins.Select(static skin => (skin.ItemId, skin.DisplayName)));
        if (twice.Length > 0) Log.Error(twice.ToString());
        if (misplaced.Length > 0) Log.Error(misplaced.ToString());

        void Check(string list, IEnumerable<(int Id, string Name)> items)
        {
            var taken = new HashSet<int>();
            foreach (var (place, (id, name)) in items.Index())
            {
                if (!taken.Add(id)) twice.Append(CultureInfo.InvariantCulture, $"{list} {id}: {name}\n");
                if (id != place) misplaced.Append(CultureInfo.InvariantCulture, $"{list} {id} in place {place}: {name}\n");
            }
        }

        IEnumerable<(int Id, string Name)> NumbersOf(ItemEquipmentSlot slot) => GetItemDataForSlot(slot).Select(static item => (item.ItemId, item.ItemName));
    }
}

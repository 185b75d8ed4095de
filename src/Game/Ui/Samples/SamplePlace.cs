namespace Brackenride;

/// <summary>
/// What lies behind a page: a blue sky, which costs nearly nothing, a valley at dusk, a view of the garage,
/// two rivals, a plain floor with a bike and a rider, or a level that is being ridden.
/// </summary>
enum SamplePlace { Sky, Valley, Garage, GarageBike, GarageUpgrade, GarageRider, GarageTorso, GarageShop, GarageBox, Versus, Showroom, Level }
